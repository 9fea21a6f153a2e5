import { Pressable, Text } from 'react-native';

interface Props {
  message: string;
  linkText: string;
  onPress: () => void;
}

export const AuthFooterLink = ({ message, linkText, onPress }: Props) => (
  <Pressable
    accessibilityRole="link"
    hitSlop={8}
    onPress={onPress}
    className="items-center self-center py-1 active:opacity-70"
  >
    <Text className="text-center font-secondary text-14 text-text-neutral-02">
      {message} <Text className="font-secondary-700 text-text-accent-01 underline">{linkText}</Text>
    </Text>
  </Pressable>
);
