import { FontAwesome } from '@libs/ui/icons';
import { Text, View } from 'react-native';

interface Props {
  title: string;
  text: string;
}

/** Stands in a tab until its feature is there. */
export const ComingTab = ({ title, text }: Props) => (
  <View className="flex-1 items-center justify-center gap-3 bg-background-neutral-02 px-10">
    <FontAwesome name="water" className="text-32 text-text-brand-02" />
    <Text accessibilityRole="header" className="text-center font-primary-700 text-20 text-text-neutral-01">
      {title}
    </Text>
    <Text className="text-center font-secondary text-14 text-text-neutral-03">{text}</Text>
  </View>
);
