import { SectionSubtitle } from '@libs/ui/display/SectionTitles';
import { Text } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  label?: string;
  /** The unit, such as "CFS". */
  metric?: string;
  /** After the label. */
  rightLabelComponent?: ReactNode;
  /** The field. */
  children: ReactNode;
}

/** A field under its label, with its unit. No screen shows it: `EditMyWatersForm` has its own fields. */
export const IdealsInput = ({ label, metric, rightLabelComponent, children }: Props) => (
  <View className="grow justify-center gap-1.5">
    <View className="flex-row items-center">
      {label && <SectionSubtitle>{label}</SectionSubtitle>}
      {rightLabelComponent}
    </View>
    <View className="flex-row items-center rounded-lg">
      <View className="shrink grow">{children}</View>
      <Text style={{ marginLeft: metric ? normalize(5) : 0 }}>{metric}</Text>
    </View>
  </View>
);
