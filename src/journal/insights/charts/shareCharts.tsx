// Charts of shares. Their entries come with the largest first; without any they are grey.
// Some of the colours are nearly the screen's own, in the light or in the dark: hence the outlines.
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { type Bucket, totalOf } from '@/journal/insights/buckets/buckets';

interface Props {
  data: readonly (Bucket & { label: string })[];
  colors: readonly string[];
}

const NAMED = 5;

export const InsightsStackedBarChart = ({ data, colors }: Props) => {
  if (data.length === 0) return <View className="h-12.5 rounded bg-text-disabled-01" />;
  const rest = data.length > NAMED ? [{ label: 'Other', value: totalOf(data.slice(NAMED)) }] : [];
  const segments = [...data.slice(0, NAMED), ...rest].map((each, index) => ({
    ...each,
    backgroundColor: colors[index % colors.length],
  }));
  const columns = [segments.slice(0, 3), segments.slice(3)].filter(({ length }) => length > 0);
  return (
    <View className="gap-3">
      <View className="h-12.5 flex-row gap-1 overflow-hidden rounded">
        {segments.map(({ value, backgroundColor }, index) => (
          <View
            key={index}
            className="border border-border-neutral-01"
            style={{ flex: value, backgroundColor }}
          />
        ))}
      </View>
      <View className="flex-row gap-3">
        {columns.map((lines, column) => (
          <View key={column} className="flex-1 gap-1">
            {lines.map(({ label, backgroundColor }, index) => (
              <View key={index} className="flex-row items-center gap-2">
                <View
                  className="size-2.5 rounded-full border border-border-neutral-01"
                  style={{ backgroundColor }}
                />
                <Text
                  numberOfLines={column > 0 ? 1 : undefined}
                  className="shrink font-secondary-700 text-14 text-text-neutral-02"
                >
                  {label}
                </Text>
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
};

const SIZE = 200;
const STROKE = 30;
const CENTRE = SIZE / 2;
const RADIUS = CENTRE - STROKE / 2 - 1;

/** Angles from the top, clockwise. Many names get smaller gaps, which together take a quarter at most. */
export const slicesOf = (data: readonly Bucket[]) => {
  const gap = Math.min((3 * Math.PI) / 180, Math.PI / 2 / data.length);
  const perCatch = (2 * Math.PI - gap * data.length) / totalOf(data);
  let end = -gap;
  return data.map(({ value }) => {
    const start = end + gap;
    end = start + value * perCatch;
    return { start, end };
  });
};

const onRing = (angle: number) => `${CENTRE + RADIUS * Math.sin(angle)},${CENTRE - RADIUS * Math.cos(angle)}`;

export const InsightsPieChart = ({ data, colors }: Props) => {
  const { 'text-disabled-01': grey, 'border-neutral-01': outline } = useThemeColors();
  return (
    <View aria-hidden className="items-center">
      <Svg width={SIZE} height={SIZE}>
        <Circle
          cx={CENTRE}
          cy={CENTRE}
          r={RADIUS}
          stroke={data.length === 0 ? grey : outline}
          strokeWidth={STROKE + 2}
          fill="none"
        />
        {slicesOf(data).map(({ start, end }, index) => (
          <Path
            key={index}
            d={`M${onRing(end)}A${RADIUS},${RADIUS} 0 ${end - start > Math.PI ? 1 : 0} 0 ${onRing(start)}`}
            stroke={colors[index % colors.length]}
            strokeWidth={STROKE}
            fill="none"
          />
        ))}
      </Svg>
    </View>
  );
};
