import { MaterialCommunityIcon } from '@libs/ui/icons';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { Pressable, Text } from 'react-native';

/** The button for a new catch with its words. No screen shows it: the journal has a `FAB`. */
export const AddEntryFAB = ({ onFabPress }: { onFabPress: () => void }) => {
  const { alwaysPrimary, alwaysSecondary } = useStyledTheme().colors;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Tap to add an entry to your journal."
      onPress={onFabPress}
      className="min-h-12 flex-row items-center gap-2 rounded-full px-5 shadow-lg active:opacity-80"
      style={{ backgroundColor: alwaysSecondary }}
    >
      <MaterialCommunityIcon name="notebook-plus" size={normalize(18)} color={alwaysPrimary} />
      <Text className="font-primary-600 text-14" style={{ color: alwaysPrimary }}>
        Add entry
      </Text>
    </Pressable>
  );
};
