import { Text, View } from 'react-native';

/** No drawer shows it: they use `ListSection`. */
export const DrawerSubSectionHeader = ({ title }: { title: string }) => (
  <View className="flex-row items-center justify-between">
    <Text accessibilityRole="header" className="font-primary-600 text-16 text-text-neutral-01">
      {title}
    </Text>
  </View>
);
