import { toDecimals } from '@libs/common/format/measures';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { shadeReadableOn } from '@libs/ui/theme/contrast';
import { Text, View } from 'react-native';

import type { TideDirection, TideExtreme, TideSummary } from './model/tideSummary';
import { formatDuration, NO_VALUE, parseLocalTimeString } from './model/timeTexts';
import { tideColors } from './tideColors';

const looks = {
  rising: { word: 'Rising', next: 'Next High', arrow: 'arrow-up', color: tideColors.high },
  falling: { word: 'Falling', next: 'Next Low', arrow: 'arrow-down', color: tideColors.low },
} as const;

type Look = (typeof looks)[keyof typeof looks];

const Label = ({ children }: { children: string }) => (
  <Text className="font-secondary-700 text-12 tracking-wider text-[#A9CBD1] uppercase">{children}</Text>
);

const DirectionPill = ({ word, arrow, color }: Look) => (
  <View
    className="flex-row items-center gap-1 rounded-full py-1.5 pr-3 pl-2"
    style={{ backgroundColor: shadeReadableOn('#FFFFFF', color) }}
  >
    <MaterialCommunityIcon name={arrow} size={15} color="#FFFFFF" />
    <Text className="font-secondary-700 text-12 tracking-wider text-white uppercase">{word}</Text>
  </View>
);

const NextEventCell = ({ look, extreme, now }: { look: Look; extreme?: TideExtreme; now: Date }) => {
  const clock = extreme && parseLocalTimeString(extreme.localTime);
  return (
    <View className="flex-1 gap-1">
      <View className="flex-row items-center gap-1.5">
        <View className="size-1.5 rounded-full" style={{ backgroundColor: look.color }} />
        <Label>{look.next}</Label>
      </View>
      <View role="group" accessibilityLabel={`${look.next} time`} className="flex-row items-baseline gap-1">
        <Text className="font-primary-700 text-24 text-white">{clock?.time ?? NO_VALUE}</Text>
        {clock && <Text className="font-secondary-600 text-13 text-[#A9CBD1]">{clock.suffix}</Text>}
        <MaterialCommunityIcon name={look.arrow} size={16} color={look.color} />
      </View>
      <Text className="font-secondary-500 text-13 text-[#D5E7EA]">
        {extreme ? `${toDecimals(extreme.value, 1)} ft · ${formatDuration(extreme.time, now)}` : NO_VALUE}
      </Text>
      <Text className="font-secondary-500 text-[10px] text-[#A9CBD1]">LST/LDT</Text>
    </View>
  );
};

interface Props {
  summary: TideSummary;
  direction: TideDirection;
  now: Date;
}

/** In feet whatever the app's units, as tide tables are. */
export const TideCurrentCard = ({ summary: { currentLevel, nextHigh, nextLow }, direction, now }: Props) => (
  <View className="gap-4 rounded-2xl bg-[#0A3540] p-4">
    <View className="flex-row items-start justify-between">
      <View>
        <Label>Current Tide</Label>
        <View className="flex-row items-baseline gap-1.5">
          <Text className="font-primary-700 text-[48px] leading-[56px] text-white">
            {currentLevel == null ? NO_VALUE : toDecimals(currentLevel, 1)}
          </Text>
          <Text className="font-primary-600 text-18 text-[#A9CBD1]">ft</Text>
        </View>
        <Text className="font-secondary-500 text-12 text-[#A9CBD1]">feet above MLLW</Text>
      </View>
      {direction && <DirectionPill {...looks[direction]} />}
    </View>
    <View className="h-px bg-white/15" />
    <View className="flex-row gap-4">
      <NextEventCell look={looks.rising} extreme={nextHigh} now={now} />
      <View className="w-px bg-white/15" />
      <NextEventCell look={looks.falling} extreme={nextLow} now={now} />
    </View>
  </View>
);
