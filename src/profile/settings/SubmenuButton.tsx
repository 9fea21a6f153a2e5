/*
 * Draws one settings row: a label, then optional secondary text, a chevron and a control. Whether
 * onPress is given decides both the element and the chevron, so a row without it is a plain view
 * that doesn't react to touch.
 */
import { cn, MaterialIcon } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

interface Props {
  /** The label. */
  children: string;
  /**
   * Null, undefined and an empty string all leave the text out, so callers can pass a value that
   * may be missing.
   */
  secondaryText?: string | null;
  secondaryTextColor?: 'error';
  /** For a press that leads to no other screen. */
  hideIcon?: boolean;
  /** At the end of a row that can't be pressed: a switch. */
  control?: ReactNode;
  onPress?: () => void;
  /**
   * Spread with testID onto the outer element, whichever of the two it is.
   */
  accessibilityLabel?: string;
  testID?: string;
}

const row = 'min-h-13 flex-row items-center gap-2 px-4 py-3';

/** A row of the settings. */
export const SubmenuButton = ({
  children,
  secondaryText,
  secondaryTextColor,
  hideIcon = false,
  control,
  onPress,
  ...props
}: Props) => {
  // Built once, so that the pressable and the plain row can't drift apart.
  const content = (
    <>
      <Text className="grow font-secondary-700 text-16 text-text-neutral-02">{children}</Text>
      {!!secondaryText && (
        <Text
          numberOfLines={2}
          className={cn(
            'shrink text-right font-secondary-700 text-14',
            secondaryTextColor === 'error' ? 'text-text-danger-01' : 'text-text-neutral-04',
          )}
        >
          {secondaryText}
        </Text>
      )}
      {onPress && !hideIcon && (
        <MaterialIcon name="chevron-right" size={28} className="-mr-2 text-icon-neutral-03" />
      )}
      {control}
    </>
  );
  return onPress ? (
    <Pressable
      accessibilityRole="button"
      {...props}
      className={cn(row, 'active:opacity-70')}
      onPress={onPress}
    >
      {content}
    </Pressable>
  ) : (
    <View {...props} className={row}>
      {content}
    </View>
  );
};
