import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { SpokenText } from '@libs/ui/display/SpokenText';
import { BottomButton } from '@libs/ui/forms/BottomBar';
import { FormScrollView } from '@libs/ui/forms/FormScrollView';
import { commitOpenEdits } from '@libs/ui/inputs/openEdits';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

interface Props extends ComponentProps<typeof FormScrollView> {
  button: { label: string; accessibilityLabel?: string; disabled: boolean; onPress: () => void };
}

/** A form that scrolls over its one button. */
export const FormPage = ({ button, children, ...scroll }: Props) => (
  <View className="flex-1">
    <FormScrollView bottomSpace={96} {...scroll}>
      <View className="w-full max-w-180 gap-5 self-center p-4">{children}</View>
    </FormScrollView>
    {/* A shop's writes aren't journalled: they wait for the connection only while the app runs. */}
    {!useIsOnline() && (
      <SpokenText className="bg-background-neutral-02 px-4 py-2 text-center font-secondary text-13 text-text-neutral-02">
        You're offline. Keep the app open: what you save is sent once you're connected again.
      </SpokenText>
    )}
    <BottomButton
      size="large"
      {...button}
      accessibilityLabel={button.accessibilityLabel ?? button.label}
      onPressIn={commitOpenEdits}
    />
  </View>
);
