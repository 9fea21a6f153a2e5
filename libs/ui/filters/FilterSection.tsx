import { Button } from '@libs/ui/Button';
import { cn } from '@libs/ui/cn';
import { Chip } from '@libs/ui/inputs/Chip';
import { LocalSearchInput } from '@libs/ui/inputs/LocalSearchInput';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

interface Props {
  title?: string;
  /** Each holds one label, and whether it is chosen. */
  options: Record<string, boolean>[];
  onChipPress: (label: string) => void;
  /** Chips in a row. Without it they wrap. */
  rowSize?: number;
  /** So many show at first, and so many more with each "+ More". */
  initialVisibleCount?: number;
  hideShowMore?: boolean;
  allowSearch?: boolean;
  searchPlaceholder?: string;
  onSearchFocus?: () => void;
  onSearchBlur?: () => void;
  loading?: boolean;
}

/** A titled box of chips to filter by. */
export const FilterSection = ({
  title,
  options,
  onChipPress,
  rowSize,
  initialVisibleCount = 0,
  hideShowMore,
  allowSearch,
  searchPlaceholder,
  onSearchFocus,
  onSearchBlur,
  loading,
}: Props) => {
  const { colors } = useStyledTheme();
  const [search, setSearch] = useState('');
  const [visibleCount, setVisibleCount] = useState(initialVisibleCount);
  const matching = options
    .flatMap((option) => Object.entries(option))
    .filter(([label]) => label.toLowerCase().includes(search.toLowerCase()));
  const shown = visibleCount > 0 ? matching.slice(0, visibleCount) : matching;
  return (
    <View className="gap-2">
      {!!title && (
        <Text accessibilityRole="header" className="font-primary-600 text-18 text-text-neutral-01">
          {title}
        </Text>
      )}
      <View className="gap-2 rounded-xl p-3" style={{ backgroundColor: colors.filterSectionBackground }}>
        {allowSearch && (
          <LocalSearchInput
            placeholder={searchPlaceholder}
            onChangeText={setSearch}
            onFocus={onSearchFocus}
            onBlur={onSearchBlur}
          />
        )}
        {/* On Android React Native's own wouldn't scroll within a sheet. */}
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          style={{ maxHeight: 300 }}
          contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap' }}
        >
          {shown.map(([label, isChosen]) => (
            <View
              key={label}
              className={cn('p-1', !rowSize && 'max-w-full')}
              // Rounded down: a hair too much would wrap the row.
              style={rowSize ? { width: `${Math.floor(1000 / rowSize) / 10}%` } : undefined}
            >
              <Chip active={isChosen} onPress={() => onChipPress(label)}>
                {label}
              </Chip>
            </View>
          ))}
        </ScrollView>
        {shown.length === 0 &&
          (loading ? (
            <ActivityIndicator
              size="large"
              color={colors.primary}
              accessibilityLabel="Loading"
              accessibilityHint="Preview is loading."
            />
          ) : (
            <Text className="text-center font-secondary text-14 text-text-neutral-02">No results found</Text>
          ))}
        {matching.length > shown.length && !hideShowMore && (
          <Button
            variant="subtle-01"
            size="small"
            offset="left"
            onPress={() => setVisibleCount(visibleCount + initialVisibleCount)}
          >
            <Button.Text>+ More</Button.Text>
          </Button>
        )}
      </View>
    </View>
  );
};
