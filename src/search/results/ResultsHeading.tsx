import { Pressable, Text, View } from 'react-native';

interface Props {
  title: string;
  onClear?: () => void;
}

export const ResultsHeading = ({ title, onClear }: Props) => (
  <View className="flex-row items-center justify-between gap-3 pt-4 pb-2">
    <Text role="heading" className="shrink font-primary-600 text-16 text-text-neutral-01">
      {title}
    </Text>
    {onClear && (
      <Pressable role="button" accessibilityLabel={`Clear ${title}`} hitSlop={12} onPress={onClear}>
        <Text className="font-secondary-600 text-14 text-text-accent-01">Clear</Text>
      </Pressable>
    )}
  </View>
);
