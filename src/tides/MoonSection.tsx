import { cn } from '@libs/ui/cn';
import { FontAwesome, type FontAwesomeName, MaterialCommunityIcon } from '@libs/ui/icons';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

import { getIlluminationFraction, getNextFullMoon, type MoonDay, moonGlyphOf } from './model/sky';
import { parseStationTime } from './model/stationTime';
import type { TideDirection } from './model/tideSummary';
import { formatClockTime, formatFullDate, formatMonthDay } from './model/timeTexts';

const MOONLIGHT = '#ECEFFB';

type Sparkle = [top: number, right: number, opacity: number, size: number];

const stars: Sparkle[] = [
  [12, 24, 0.7, 2],
  [32, 56, 0.35, 1.5],
  [20, 96, 0.55, 1.5],
  [48, 36, 0.3, 1.25],
  [8, 144, 0.45, 1.5],
];
const oneStar: Sparkle[] = [[6, 8, 0.5, 5]];

const tideLines = { rising: 'Moon pulling tides high', falling: 'Tides retreating' };

const percentLit = (date: Date) => Math.round(getIlluminationFraction(date) * 100);

interface CardProps {
  sparkles?: Sparkle[];
  className: string;
  children: ReactNode;
}

const NightCard = ({ sparkles = stars, className, children }: CardProps) => (
  <View className={cn('overflow-hidden rounded-2xl bg-[#171D45]', className)}>
    {sparkles.map(([top, right, opacity, size]) => (
      <View
        key={right}
        className="absolute rounded-full bg-white"
        style={{ top, right, opacity, width: size, height: size }}
      />
    ))}
    {children}
  </View>
);

const Label = ({ children }: { children: string }) => (
  <Text className="font-secondary-700 text-[11px] tracking-wider text-[#A9B7DD] uppercase">{children}</Text>
);

const Bar = ({ percent, height }: { percent: number; height: number }) => (
  <View className="w-full overflow-hidden rounded-full bg-white/15">
    <View className="rounded-full bg-[#A9B7DD]" style={{ width: `${percent}%`, height }} />
  </View>
);

interface StatProps {
  label: string;
  value: string;
  iconName: FontAwesomeName;
  accent: string;
}

const MoonStatCard = ({ label, value, iconName, accent }: StatProps) => (
  <NightCard sparkles={oneStar} className="grow basis-26 gap-1.5 p-3">
    <View className="flex-row items-center gap-1.5">
      <FontAwesome name={iconName} size={10} color={accent} />
      <Label>{label}</Label>
    </View>
    <Text className="font-primary-700 text-16 text-white">{value}</Text>
  </NightCard>
);

const LunarOutlookCell = ({ day: { date, phase } }: { day: MoonDay }) => {
  const percent = percentLit(parseStationTime(`${date} 12:00`, 0));
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={`${date}: ${phase}, ${percent}% illumination`}
      className="w-18 items-center gap-1.5 rounded-xl bg-white/5 p-2.5"
    >
      <Text className="font-secondary-600 text-12 text-[#A9B7DD]">{formatMonthDay(date)}</Text>
      <MaterialCommunityIcon name={moonGlyphOf(phase)} size={28} color={MOONLIGHT} />
      <Text className="font-secondary-700 text-13 text-white">{`${percent}%`}</Text>
      <Bar percent={percent} height={2} />
    </View>
  );
};

const LunarOutlookCard = ({ upcoming }: { upcoming: MoonDay[] }) => (
  <NightCard className="gap-3 py-4">
    <View className="px-4">
      <Text accessibilityRole="header" className="font-primary-700 text-16 text-white">
        Lunar Outlook
      </Text>
      <Text className="font-secondary-500 text-13 text-[#A9B7DD]">{`Next ${upcoming.length} nights`}</Text>
    </View>
    <ScrollView
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 8, paddingHorizontal: 16 }}
    >
      {upcoming.map((day) => (
        <LunarOutlookCell key={day.date} day={day} />
      ))}
    </ScrollView>
  </NightCard>
);

interface Props {
  /** The first is tonight. */
  moonPhaseDays: readonly MoonDay[];
  direction: TideDirection;
  now: Date;
}

export const MoonSection = ({ moonPhaseDays: [tonight, ...upcoming], direction, now }: Props) => {
  if (!tonight) return null;
  const percent = percentLit(now);
  return (
    <View className="gap-2">
      <NightCard className="gap-2 p-4">
        <View className="mb-2 flex-row items-center gap-4">
          <View
            accessible
            role="img"
            accessibilityLabel={`Moon phase: ${tonight.phase}`}
            className="size-18 items-center justify-center rounded-full bg-white/10"
          >
            <MaterialCommunityIcon name={moonGlyphOf(tonight.phase)} size={48} color={MOONLIGHT} />
          </View>
          <View className="flex-1 gap-0.5">
            <Label>Tonight</Label>
            <Text className="font-primary-700 text-24 text-white">{tonight.phase}</Text>
            <Text className="font-secondary-500 text-13 text-[#A9B7DD]">
              {direction ? tideLines[direction] : ' '}
            </Text>
          </View>
        </View>
        <View className="flex-row items-center justify-between">
          <Label>Illumination</Label>
          <Text className="font-secondary-700 text-14 text-white">{`${percent}%`}</Text>
        </View>
        <Bar percent={percent} height={6} />
      </NightCard>
      <View className="flex-row flex-wrap gap-2">
        <MoonStatCard
          label="Moonrise"
          value={formatClockTime(tonight.moonrise)}
          iconName="arrow-up"
          accent="#A9B7DD"
        />
        <MoonStatCard
          label="Moonset"
          value={formatClockTime(tonight.moonset)}
          iconName="arrow-down"
          accent="#8898C9"
        />
        <MoonStatCard
          label="Next Full"
          value={formatFullDate(getNextFullMoon(now))}
          iconName="circle"
          accent={MOONLIGHT}
        />
      </View>
      {upcoming.length > 0 && <LunarOutlookCard upcoming={upcoming} />}
    </View>
  );
};
