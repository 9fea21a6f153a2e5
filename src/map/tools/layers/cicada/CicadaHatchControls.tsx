import { formatDateAs, formatDateToFriendly } from '@libs/common/format/dates';
import { ampli } from '@libs/data-access/ampli';
import { IconButton } from '@libs/ui/buttons/iconButton/IconButton';
import { cn } from '@libs/ui/cn';
import { SteppedSlider } from '@libs/ui/inputs/SteppedSlider';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { addDays } from 'date-fns/addDays';
import { startOfToday } from 'date-fns/startOfToday';
import { Text, View } from 'react-native';

const offsets = [0, 1, 2, 3, 4, 5];

interface Props {
  /** Counted from today. */
  dayIndex: number;
  setDayIndex: (dayIndex: number) => void;
  onClose: () => void;
  label?: string;
}

/** Picks the day that the cicada overlay shows. */
export const CicadaHatchControls = ({
  dayIndex,
  setDayIndex,
  onClose,
  label = 'Soil Temperature (°F)',
}: Props) => {
  const { colors } = useStyledTheme();
  const chosen = offsets.includes(dayIndex) ? dayIndex : 0;
  const day = addDays(startOfToday(), chosen);

  return (
    <View className="rounded-[10px] bg-[#122320BF] p-3">
      <View className="flex-row items-start justify-between gap-2">
        <View className="shrink">
          <Text className="font-secondary-700 text-14 text-white">{label}</Text>
          <Text className="font-secondary-700 text-14 text-white">{formatDateToFriendly(day)}</Text>
        </View>
        <IconButton
          name="close"
          size={16}
          borderRadius={22}
          elevated
          color={colors.alwaysLight}
          backgroundColor="#FFFFFF33"
          accessibilityLabel="Close cicada controls"
          onPress={() => {
            ampli.mapLayerSliderDismissed();
            onClose();
          }}
        />
      </View>
      {/* The spaces around the bubble keep it over the thumb, and within the panel. */}
      <View aria-hidden className="mt-2 flex-row">
        <View style={{ flexGrow: chosen }} />
        <Text className="rounded-md bg-background-accent-01 px-2 py-0.5 font-secondary-700 text-16 text-text-on-accent-01">
          {formatDateAs(day, 'MMM d')}
        </Text>
        <View style={{ flexGrow: offsets.length - 1 - chosen }} />
      </View>
      <View className="px-2">
        <SteppedSlider
          accessibilityLabel="Day of the cicada hatch"
          stops={offsets.length}
          value={chosen + 1}
          valueText={formatDateAs(day, 'MMM d')}
          color={colors.accent}
          onChange={(stop) => setDayIndex(stop - 1)}
          onRelease={() => ampli.mapLayerSliderDragged()}
        />
      </View>
      <View className="flex-row justify-between">
        {offsets.map((offset) => (
          <Text
            key={offset}
            className={cn(
              'min-w-9 text-center text-13',
              offset === chosen ? 'font-secondary-700 text-white' : 'font-secondary text-white/80',
            )}
          >
            {offset + 1} Day
          </Text>
        ))}
      </View>
    </View>
  );
};
