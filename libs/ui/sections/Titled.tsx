import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

interface Props {
  title: ReactNode;
  icon?: FontAwesomeName;
  testID?: string;
  /** At the title's right. */
  action?: ReactNode;
  children: ReactNode;
}

/** Cards, or whatever else, under their title. */
export const Titled = ({ title, icon, testID, action, children }: Props) => (
  <View className="gap-2">
    <View className="min-h-7 flex-row items-center gap-2">
      {icon && <FontAwesome name={icon} className="min-w-4 text-center text-14 text-icon-neutral-02" />}
      <Text
        accessibilityRole="header"
        testID={testID}
        className="flex-1 font-primary-600 text-18 text-text-neutral-01"
      >
        {title}
      </Text>
      {action}
    </View>
    {children}
  </View>
);
