import { BottomButton } from '@libs/ui/forms/BottomBar';
import { FormScrollView } from '@libs/ui/forms/FormScrollView';
import { commitOpenEdits } from '@libs/ui/inputs/openEdits';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { OfflineLine } from './OfflineLine';

interface Props extends ComponentProps<typeof FormScrollView> {
  button: { label: string; accessibilityLabel?: string; disabled: boolean; onPress: () => void };
}

/** A form that scrolls over its one button. */
export const FormPage = ({ button, children, ...scroll }: Props) => (
  <View className="flex-1">
    <FormScrollView bottomSpace={96} {...scroll}>
      <View className="w-full max-w-180 gap-5 self-center p-4">{children}</View>
    </FormScrollView>
    <OfflineLine />
    <BottomButton
      size="large"
      {...button}
      accessibilityLabel={button.accessibilityLabel ?? button.label}
      onPressIn={commitOpenEdits}
    />
  </View>
);
