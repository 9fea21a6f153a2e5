// What stands above the catches.
import { ampli } from '@libs/data-access/ampli';
import { IconButton } from '@libs/ui/buttons/iconButton/IconButton';
import { Spinner } from '@libs/ui/display/Spinner';
import { IonIcon } from '@libs/ui/icons';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { Pressable, Text, View } from 'react-native';
import Svg, { Line, Rect } from 'react-native-svg';

import { GillmarkEmblem } from '@/journal/catch/display/marks';
import { useJournalFilters } from '@/journal/catch/state/JournalFilterProvider';
import { useCatchNavigation } from '@/journal/catch/state/routes';
import { COLORS_BY_TIME_OF_DAY_2HR } from '@/journal/model/conditionsPalette';

const large = 'font-primary-700 text-24 text-text-neutral-01';

interface OverviewProps {
  tripsCount: number;
  catchesCount: number;
  loading: boolean;
}

export const OverviewSection = ({ tripsCount, catchesCount, loading }: OverviewProps) => (
  <View className="gap-1 rounded-xl bg-background-neutral-02 p-4">
    <Text className="font-secondary-700 text-12 text-text-neutral-03 uppercase">This month</Text>
    {loading ? (
      <View className="flex-row items-center gap-2">
        <Spinner label="Loading your trips..." />
        <Text className={large}>trips /</Text>
        <Spinner label="Loading your catches..." />
        <Text className={large}>catches</Text>
      </View>
    ) : (
      <Text className={large}>{`${tripsCount} trips / ${catchesCount} catches`}</Text>
    )}
  </View>
);

const sampleBars = [14, 26, 44, 60, 38, 22, 34, 50];

export const InsightLink = () => {
  const navigation = useCatchNavigation();
  const ink = useThemeColors()['text-neutral-02'];
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigation.navigate('JournalInsights')}
      className="flex-row items-center gap-3 rounded-xl bg-background-neutral-02 p-4 active:opacity-80"
    >
      <View className="flex-1 gap-1">
        <Text className="font-primary-600 text-18 text-text-neutral-01">Journal Insights</Text>
        <Text className="font-secondary-500 text-14 text-text-neutral-03">
          Let your past trips guide the next ones
        </Text>
      </View>
      <Svg width={136} height={64}>
        {sampleBars.map((height, index) => (
          <Rect
            key={index}
            x={26 + index * 14}
            y={64 - height}
            width={10}
            height={height}
            rx={2}
            fill={COLORS_BY_TIME_OF_DAY_2HR[index + 2]}
          />
        ))}
        <Line x1={0} x2={136} y1={30} y2={30} stroke={ink} strokeDasharray="3,3" />
        <Rect x={0} y={25} width={20} height={10} rx={5} fill={ink} />
      </Svg>
    </Pressable>
  );
};

export const OptInGillmarkBanner = ({ onPress, onClose }: { onPress: () => void; onClose: () => void }) => (
  <View className="flex-row items-center rounded-xl border border-border-success-02 bg-background-success-02 p-4">
    <View className="w-3/5 items-start gap-2">
      <Text className="font-primary-600 text-16 leading-5 text-text-neutral-01">
        Use Your Journal Entries to Help Protect & Monitor Trout
      </Text>
      <Pressable accessibilityRole="button" hitSlop={12} onPress={onPress} className="active:opacity-50">
        <Text className="font-secondary-700 text-14 text-text-neutral-01 underline">Get Started</Text>
      </Pressable>
    </View>
    <View className="flex-1 items-center">
      <GillmarkEmblem size={65} className="text-background-accent-02" />
    </View>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Close the invitation"
      hitSlop={10}
      onPress={onClose}
      className="absolute top-2 right-2 active:opacity-50"
    >
      <IonIcon name="close" size={24} className="text-icon-neutral-02" />
    </Pressable>
  </View>
);

export type Layout = 'grid' | 'list';

export const ActivitySection = ({
  layout,
  setLayout,
}: {
  layout: Layout;
  setLayout: (layout: Layout) => void;
}) => {
  const navigation = useCatchNavigation();
  const { hasFiltersApplied } = useJournalFilters();
  const look = {
    color: useThemeColors()['icon-neutral-02'],
    backgroundColor: 'transparent',
    borderRadius: 90,
  };
  const openFilters = () => {
    navigation.navigate('Filters');
    ampli.journalFilterViewed();
  };
  return (
    <View className="flex-row items-center">
      <Text accessibilityRole="header" className="flex-1 font-primary-600 text-20 text-text-neutral-01">
        Activity
      </Text>
      <View>
        <IconButton
          {...look}
          name="filter-circle-outline"
          size={32}
          accessibilityLabel="Open Filters"
          onPress={openFilters}
        />
        {hasFiltersApplied && (
          <View
            accessible
            role="img"
            aria-label="Filters are on"
            pointerEvents="none"
            className="absolute top-1.5 right-1.5 size-2.5 rounded-full bg-background-accent-01"
          />
        )}
      </View>
      <IconButton
        {...look}
        name={layout === 'grid' ? 'grid' : 'grid-outline'}
        size={28}
        accessibilityLabel="Switch between grid or list view"
        onPress={() => setLayout(layout === 'grid' ? 'list' : 'grid')}
      />
    </View>
  );
};
