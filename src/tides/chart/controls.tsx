import { cn } from '@libs/ui/cn';
import { IonIcon } from '@libs/ui/icons';
import { Pressable, Text, View } from 'react-native';

export const LiveBadge = () => (
  <View className="flex-row items-center gap-1.5 rounded-full bg-[#E4F8EE] px-2 py-1">
    <View className="size-1.5 rounded-full bg-[#27d17c]" />
    <Text className="font-secondary-700 text-[10px] tracking-wider text-[#0B6B3D] uppercase">Live</Text>
  </View>
);

export const ChartLegend = () => (
  <View className="shrink flex-row flex-wrap items-center gap-x-3">
    <View className="flex-row items-center gap-1">
      <View className="h-0.5 w-3 rounded-full bg-[#0A6677]" />
      <Text className="font-secondary-500 text-12 text-[#4F6469]">Tide</Text>
    </View>
    <View className="flex-row items-center gap-1">
      <View className="size-2 rounded-full bg-[#8B97BF]" />
      <Text className="font-secondary-500 text-12 text-[#4F6469]">moon rise / set</Text>
    </View>
  </View>
);

export type Step = 'previous' | 'next';

const NavButton = ({ direction, onStep }: { direction: Step; onStep: (direction: Step) => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={direction === 'next' ? 'Next day' : 'Previous day'}
    hitSlop={6}
    onPress={() => onStep(direction)}
    className="size-8 items-center justify-center rounded-full bg-[#E9EFF0] active:opacity-60"
  >
    <IonIcon name={direction === 'next' ? 'chevron-forward' : 'chevron-back'} size={16} color="#004C47" />
  </Pressable>
);

interface Props {
  /** In the middle of the view; none while that is today. */
  otherDay?: string;
  onStep: (direction: Step) => void;
  onToday: () => void;
}

export const ChartTimeControls = ({ otherDay, onStep, onToday }: Props) => (
  <View className="flex-row items-center gap-1.5">
    <NavButton direction="previous" onStep={onStep} />
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={otherDay ? 'Jump to today' : 'Viewing today'}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={onToday}
      className={cn(
        'h-8 min-w-18 items-center justify-center rounded-full border px-2 active:opacity-60',
        otherDay ? 'border-[#004C47] bg-[#004C47]' : 'border-[#B8C4C7]',
      )}
    >
      <Text
        className={cn('font-secondary-700 text-12 uppercase', otherDay ? 'text-white' : 'text-[#4F6469]')}
      >
        {otherDay ?? 'Today'}
      </Text>
    </Pressable>
    <NavButton direction="next" onStep={onStep} />
  </View>
);
