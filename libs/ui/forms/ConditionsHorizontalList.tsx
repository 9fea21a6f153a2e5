import { leadingNumber } from '@libs/common/format/numbers';
import { useUnits } from '@libs/common/units';
import {
  FontAwesome,
  type FontAwesomeName,
  MaterialCommunityIcon,
  type MaterialCommunityIconName,
} from '@libs/ui/icons';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { MoonPhaseIcon } from '@libs/ui/weather/MoonPhaseIcon';
import { WeatherIcon } from '@libs/ui/weather/WeatherIcon';
import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';

type Recorded = number | string | null;

/** Measured values in the units that records hold. */
interface Props {
  flow?: Recorded;
  gageHeight?: Recorded;
  waterTemperature?: Recorded;
  airTemperature?: Recorded;
  /** The class of the weather's icon. */
  weather?: string | null;
  windSpeed?: Recorded;
  windDirection?: string | null;
  humidity?: Recorded;
  /** From 0 (poor) to 10. */
  visibility?: Recorded;
  cloudCover?: Recorded;
  airPressure?: number | null;
  moonPhase?: string | null;
}

interface Condition {
  value: string | number;
  unit?: string;
  icon: ReactNode;
}

const glyph = (name: FontAwesomeName) => (
  <FontAwesome name={name} size={20} className="text-text-neutral-03" />
);
const drawing = (name: MaterialCommunityIconName) => (
  <MaterialCommunityIcon name={name} size={24} className="text-text-neutral-03" />
);

/** What it was like on an outing, in one line that scrolls. No screen shows it: trips use `ConditionSlot`. */
export const ConditionsHorizontalList = ({ windDirection, ...recorded }: Props) => {
  const units = useUnits();
  const color = useThemeColors()['text-neutral-03'];
  if (!Object.values(recorded).some(Boolean)) return null;

  const { weather, humidity, visibility, cloudCover, airPressure, moonPhase } = recorded;
  const flow = leadingNumber(recorded.flow);
  const gageHeight = leadingNumber(recorded.gageHeight);
  const waterTemperature = leadingNumber(recorded.waterTemperature);
  const airTemperature = leadingNumber(recorded.airTemperature);
  const windSpeed = leadingNumber(recorded.windSpeed);
  const wind = units.formatWindSpeed(windSpeed);

  const conditions: (Condition | false)[] = [
    flow !== null && { ...units.formatFlow(flow), icon: drawing('waves') },
    gageHeight !== null && { ...units.formatElevation(gageHeight), icon: drawing('waves') },
    waterTemperature !== null && {
      ...units.formatTemperature(waterTemperature),
      icon: drawing('thermometer-water'),
    },
    airTemperature !== null && {
      ...units.formatTemperature(airTemperature),
      icon: <WeatherIcon icon={weather} size={24} color={color} />,
    },
    windSpeed !== null && {
      value: wind.value,
      unit: windDirection ? `${wind.unit} ${windDirection}` : wind.unit,
      icon: drawing('weather-windy'),
    },
    Boolean(humidity) && { value: humidity!, unit: '% humidity', icon: glyph('droplet') },
    Boolean(visibility) && {
      value: Number(visibility) >= 5 ? 'Good visibility' : 'Poor visibility',
      icon: glyph('eye'),
    },
    Boolean(cloudCover) && { value: cloudCover!, unit: '% cloud cover', icon: glyph('cloud') },
    Boolean(airPressure) && { ...units.formatPressure(airPressure), icon: glyph('gauge-high') },
    Boolean(moonPhase) && {
      value: moonPhase!,
      icon: <MoonPhaseIcon phase={moonPhase} size={24} color={color} />,
    },
  ];
  return (
    <ScrollView
      tabIndex={0}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 8 }}
    >
      {conditions
        .filter((condition) => condition !== false)
        .map(({ icon, value, unit }, index) => (
          <View key={index} className="flex-row items-center gap-1">
            {icon}
            <Text className="font-primary-700 text-lg text-text-neutral-02">{value}</Text>
            {unit && <Text className="pt-1 font-secondary-700 text-md text-text-neutral-02">{unit}</Text>}
          </View>
        ))}
    </ScrollView>
  );
};
