import { Pressable, Text } from 'react-native';

interface Props {
  children: string;
  accessibilityLabel?: string;
  onPress: () => void;
}

export const TextLink = ({ children, ...press }: Props) => (
  <Pressable accessibilityRole="button" hitSlop={10} className="self-start py-1 active:opacity-60" {...press}>
    <Text className="font-secondary-600 text-14 text-text-accent-01">{children}</Text>
  </Pressable>
);
