import { Button } from '@libs/ui/Button';
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

/** Stays under a page that scrolls. The tab bar beneath keeps it clear of the phone's edge. */
export const BottomBar = ({ children }: { children: ReactNode }) => (
  <View className="flex-row gap-3 border-t border-border-neutral-04 bg-background-neutral-01 px-4 py-3">
    {children}
  </View>
);

interface Props extends Omit<ComponentProps<typeof Button>, 'children'> {
  label: string;
}

/** A button that shows a spinner in place of its label while it is `loading`. */
export const LabelButton = ({ label, ...props }: Props) => (
  <Button accessibilityLabel={label} {...props}>
    {props.loading ? <Button.ActivityIndicator /> : <Button.Text>{label}</Button.Text>}
  </Button>
);

/** The bar with the one button that most pages have. */
export const BottomButton = (props: Props) => (
  <BottomBar>
    <LabelButton fullWidth {...props} />
  </BottomBar>
);
