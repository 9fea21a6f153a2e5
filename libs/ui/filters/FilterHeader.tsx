import { IonIcon } from '@libs/ui/icons';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useNavigation } from '@react-navigation/native';
import { Pressable, Text, View } from 'react-native';

interface Props {
  title: string;
  onClear?: () => void;
  hasActiveFilters?: boolean;
  /** Runs before the screen closes. */
  onCancel?: () => void;
}

/** Heads a screen of filters. Its cross goes back. */
export const FilterHeader = ({ title, onClear, hasActiveFilters = false, onCancel }: Props) => {
  const navigation = useNavigation();
  const { navBackground } = useStyledTheme().colors;
  return (
    <View className="min-h-14 flex-row items-center px-4" style={{ backgroundColor: navBackground }}>
      <View className="w-16 items-start">
        {hasActiveFilters && onClear && (
          <Pressable accessibilityRole="button" hitSlop={12} onPress={onClear} className="active:opacity-50">
            <Text className="font-secondary-700 text-md text-text-neutral-02">Clear</Text>
          </Pressable>
        )}
      </View>
      <Text
        accessibilityRole="header"
        className="flex-1 text-center font-primary-600 text-18 text-text-neutral-01"
      >
        {title}
      </Text>
      <View className="w-16 items-end">
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={10}
          onPress={() => {
            onCancel?.();
            navigation.goBack();
          }}
          className="size-8 items-center justify-center rounded-full bg-background-neutral-03 active:opacity-50"
        >
          <IonIcon name="close" size={20} className="text-icon-neutral-02" />
        </Pressable>
      </View>
    </View>
  );
};
