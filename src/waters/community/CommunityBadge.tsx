import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { Pressable, Text } from 'react-native';

interface Props {
  icon: FontAwesomeName;
  count: number | null | undefined;
  /** "3 Groups" */
  text: string;
  /** "3 groups" */
  spoken: string;
  onPress: () => void;
}

/** Says that people have something to say about a water or a place. Not there while nobody has. */
export const CommunityBadge = ({ icon, count, text, spoken, onPress }: Props) =>
  count ? (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${spoken}, view details`}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={onPress}
      className="mb-3 flex-row items-center gap-1.5 self-start rounded-full bg-background-accent-01 px-3 py-1.5 active:opacity-70"
    >
      <FontAwesome name={icon} size={12} className="text-text-on-accent-01" />
      <Text className="font-primary-600 text-13 text-text-on-accent-01">{text}</Text>
      <FontAwesome name="chevron-right" size={10} className="text-text-on-accent-01" />
    </Pressable>
  ) : null;
