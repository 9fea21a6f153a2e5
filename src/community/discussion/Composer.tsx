import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, Pressable, View } from 'react-native';

import { DraftPhoto } from './DraftPhoto';
import { type DraftOptions, useDraft } from './useDraft';

interface Props extends DraftOptions {
  placeholder: string;
  /** For screen readers. Without `addImage` there is no photo. */
  labels: { input: string; send: string; addImage?: string };
  maxLength?: number;
  /** It keeps its text and photo meanwhile. */
  isHidden: boolean;
  /** The field has lost the focus with nothing in it. */
  onLeftEmpty?: () => void;
}

/** The bar in which a post or a comment is written. */
export const Composer = ({
  placeholder,
  labels,
  maxLength = 2000,
  isHidden,
  onLeftEmpty,
  onDone,
  ...options
}: Props) => {
  const colors = useThemeColors();
  // Who has closed the box meanwhile may have opened it again for the next text.
  const wasHidden = useRef(false);
  useEffect(() => {
    wasHidden.current ||= isHidden;
  }, [isHidden]);
  const draft = useDraft({
    ...options,
    onDone: () => {
      if (!wasHidden.current) onDone?.();
    },
  });
  const { text, setText, isBusy, canSend, pickPhoto, send } = draft;
  if (isHidden) return null;
  return (
    <View className="gap-3 border-t border-border-neutral-04 bg-background-neutral-01 px-4 py-3">
      <DraftPhoto draft={draft} className="h-32" removeLabel="Remove image" />
      <View className="flex-row items-center gap-2">
        {labels.addImage && (
          <CircleButton
            icon="image"
            accessibilityLabel={labels.addImage}
            disabled={isBusy}
            onPress={pickPhoto}
          />
        )}
        <PlainTextInput
          autoFocus
          multiline
          maxLength={maxLength}
          readOnly={isBusy}
          placeholder={placeholder}
          placeholderTextColor={colors['text-neutral-03']}
          accessibilityLabel={labels.input}
          value={text}
          onChangeText={setText}
          onBlur={() => !text.trim() && onLeftEmpty?.()}
          className="max-h-28 rounded-2xl bg-background-neutral-02 px-3 py-2 font-secondary text-16 text-text-neutral-01"
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={labels.send}
          aria-busy={isBusy}
          disabled={!canSend}
          hitSlop={4}
          onPress={() => {
            wasHidden.current = false;
            send();
          }}
          className={cn(
            'size-10 items-center justify-center rounded-full bg-background-brand-01 active:opacity-70',
            !canSend && 'opacity-40',
          )}
        >
          {isBusy ? (
            <ActivityIndicator accessibilityLabel="Sending" color={colors['text-brand-on-brand-01']} />
          ) : (
            <FontAwesome name="paper-plane" size={16} className="text-text-brand-on-brand-01" />
          )}
        </Pressable>
      </View>
    </View>
  );
};
