import { clamp } from '@libs/common/format/numbers';
import { channels } from '@libs/ui/theme/contrast';

interface ColorStop {
  value: number;
  /** Six hexadecimal digits, or three that each stand for a doubled one. */
  color: string;
}

const colors =
  '#963FC5 #694AB3 #4155A5 #3082B4 #22AFC3 #16DCD4 #29D6A3 #42C162 #5CAE1F #C8C30C #FABC06 #F19A0D #ED6814 #F2290F #CE210A #9C1405';

/** From -30 to 120 °F, every ten degrees. */
export const BASE_STOPS: readonly ColorStop[] = colors
  .split(' ')
  .map((color, index) => ({ value: index * 10 - 30, color }));

/** Mixes the two stops around a value. */
export const getColorForValue = (value: number, stops = BASE_STOPS) => {
  const first = stops[0]!;
  const last = stops.at(-1)!;
  if (value <= first.value) return first.color;
  const above = stops.findIndex((stop) => stop.value >= value);
  if (above < 0 || value >= last.value) return last.color;
  const [lower, upper] = [stops[above - 1]!, stops[above]!];
  const share = (value - lower.value) / (upper.value - lower.value);
  const from = channels(lower.color);
  const mixed = channels(upper.color).map((to, index) =>
    Math.round(from[index]! + (to - from[index]!) * share),
  );
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
};

/** The colours of a range of temperatures, evenly spaced. */
export const temperatureGradient = (low: number, high: number, count = 10) => {
  const [from, to] = [clamp(low, -30, 120), clamp(high, -30, 120)];
  if (from === to) return [{ offset: '0%', color: getColorForValue(from) }];
  return Array.from({ length: count }, (_, index) => {
    const share = index / (count - 1);
    return {
      offset: `${(share * 100).toFixed(2)}%`,
      color: getColorForValue(from + share * (to - from)),
    };
  });
};
