import type { FontAwesomeName } from '@libs/ui/icons';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { Card, Glyph } from './rows';

interface Props {
  title: string;
  icon?: FontAwesomeName;
  /** At the title's right. */
  action?: ReactNode;
  children: ReactNode;
}

/** A card under its title. */
export const Section = ({ title, icon, action, children }: Props) => (
  <View className="gap-2">
    <View className="min-h-7 flex-row items-center gap-2">
      {icon && <Glyph name={icon} className="text-icon-neutral-02" />}
      <Text accessibilityRole="header" className="flex-1 font-primary-600 text-16 text-text-neutral-01">
        {title}
      </Text>
      {action}
    </View>
    <Card>{children}</Card>
  </View>
);
