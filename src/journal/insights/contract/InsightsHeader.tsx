import { NavigationBack, NavigationClose } from '@libs/ui/buttons/HeaderButtons';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FilterBar } from '@/journal/catch/filters/FilterBar';
import { useBackOrToJournalList } from '@/journal/catch/state/useBackOrToJournalList';

/** Tops the pages and the drill-downs, with the filters at hand. */
export const InsightsHeader = ({ title, backType }: { title: string; backType: 'BACK' | 'CLOSE' }) => {
  const leave = useBackOrToJournalList();
  return (
    <View style={{ paddingTop: useSafeAreaInsets().top }}>
      <View className="min-h-12 flex-row items-center px-1.5 py-1">
        <View className="w-12 items-start">{backType === 'BACK' && <NavigationBack onPress={leave} />}</View>
        <Text
          accessibilityRole="header"
          numberOfLines={2}
          className="flex-1 text-center font-primary-700 text-17 text-text-neutral-01"
        >
          {title}
        </Text>
        <View className="w-12 items-end">{backType === 'CLOSE' && <NavigationClose onPress={leave} />}</View>
      </View>
      <FilterBar />
    </View>
  );
};
