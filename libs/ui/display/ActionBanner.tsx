import { Button } from '@libs/ui/Button';
import type { ComponentProps, ReactNode } from 'react';
import { Text, View } from 'react-native';

interface Props extends ComponentProps<typeof View> {
  text: string;
  buttonText: string;
  buttonOnPress: () => void;
  leftComponent?: ReactNode;
}

/** No screen shows it: they use `LoadNotice` and toasts. */
export const ActionBanner = ({ text, buttonText, buttonOnPress, leftComponent, ...props }: Props) => (
  <View
    className="max-w-full flex-row items-center gap-2 rounded-xl border border-border-success-02 bg-background-success-02 p-3"
    {...props}
  >
    {leftComponent}
    <Text className="flex-1 font-primary-700 text-sm text-text-brand-01">{text}</Text>
    <Button variant="primary-02" size="small" className="self-stretch" onPress={buttonOnPress}>
      <Button.Text>{buttonText}</Button.Text>
    </Button>
  </View>
);
