import { GlyphButton } from '@libs/ui/buttons/GlyphButton';
import { TextLink } from '@libs/ui/buttons/TextLink';
import type { FontAwesomeName } from '@libs/ui/icons';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { useConvertedDecimalInput } from '@libs/ui/inputs/useConvertedDecimalInput';
import { cn, useThemeColors } from '@libs/ui/UiKit';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { Caption } from '@/shops/parts/fields';
import { Glyph, Row } from '@/shops/parts/rows';

interface Props<Value> {
  iconName: FontAwesomeName;
  label: string;
  /** The condition's name within labels for screen readers. */
  accessibilityField: string;
  live: Value | null;
  loading: boolean;
  liveSourceLabel: string;
  override: Value | null;
  onOverrideChange: (value: Value | null) => void;
  format: (value: Value | null) => string;
  /** Null gives the live value back. */
  parse: (typed: string) => Value | null;
  keyboardType: 'numeric' | 'default';
}

const Entry = <Value extends number | string>(
  props: Props<Value> & { placeholder: string; onBlur: () => void },
) => {
  const colors = useThemeColors();
  const field = useConvertedDecimalInput({
    canonicalValue: props.override,
    toDisplay: (value) => String(value ?? ''),
    toCanonical: (text) => text,
    onCanonicalChange: (text) => props.onOverrideChange(props.parse(text)),
    onBlur: props.onBlur,
  });
  return (
    <PlainTextInput
      autoFocus
      accessibilityLabel={`Override ${props.accessibilityField}`}
      returnKeyType="done"
      placeholder={props.placeholder}
      placeholderTextColor={colors['text-neutral-03']}
      {...field}
      keyboardType={props.keyboardType}
      className="rounded-lg bg-background-neutral-01 px-2 py-1 font-secondary-600 text-16 text-text-neutral-01"
    />
  );
};

/** One condition as it was measured, which the author can replace. */
export const ConditionCardRow = <Value extends number | string>(props: Props<Value>) => {
  const { accessibilityField: field, live, override, onOverrideChange, format } = props;
  const [isEditing, setEditing] = useState(false);
  const liveDisplay = props.loading && live === null ? 'Loading…' : format(live);
  const isManual = override !== null;
  const stopEditing = () => setEditing(false);

  return (
    <Row className="min-h-18 py-2">
      <Glyph name={props.iconName} />
      <View className="flex-1 gap-0.5">
        <Caption>{props.label}</Caption>
        {!isEditing ? (
          <>
            <Text
              numberOfLines={1}
              className={cn(
                'font-secondary-600 text-16',
                isManual || live !== null ? 'text-text-neutral-01' : 'text-text-neutral-03',
              )}
            >
              {isManual ? format(override) : liveDisplay}
            </Text>
            {isManual && (
              <View className="items-start">
                <TextLink
                  label="Reset to live"
                  accessibilityLabel={`Reset ${field} to live value`}
                  onPress={() => onOverrideChange(null)}
                />
              </View>
            )}
          </>
        ) : (
          <Entry {...props} placeholder={liveDisplay} onBlur={stopEditing} />
        )}
      </View>
      {!isEditing ? (
        <View className="items-end">
          <Text className="font-secondary text-12 text-text-neutral-03">
            {isManual ? 'manual' : props.liveSourceLabel}
          </Text>
          <GlyphButton icon="pen" accessibilityLabel={`Override ${field}`} onPress={() => setEditing(true)} />
        </View>
      ) : (
        <GlyphButton icon="check" accessibilityLabel={`Save ${field} override`} onPress={stopEditing} />
      )}
    </Row>
  );
};
