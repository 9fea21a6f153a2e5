import { clamp } from '@libs/common/format/numbers';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { Text, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useMapContext } from '@/map/state/MapContext';
import { MapToolButton } from '@/map/state/MapToolButton';

const ring = { cx: 22, cy: 22, r: 16, strokeWidth: 3, fill: 'none' };
const AROUND = 2 * Math.PI * ring.r;

/** How far the offline maps have come, taken together. */
export const DownloadProgressIndicator = () => {
  const colors = useThemeColors();
  const { progress, count } = useMapContext(({ activeDownloads }) => {
    const each = Object.values(activeDownloads).map((download) => download.progress);
    const mean = each.reduce((sum, one) => sum + one, 0) / each.length || 0;
    return { progress: clamp(Math.round(mean), 0, 100), count: each.length };
  });
  if (count === 0) return null;
  return (
    <MapToolButton
      disabled
      accessibilityLabel={`Download progress ${progress}%${count > 1 ? `, ${count} queued` : ''}`}
    >
      <Svg width={44} height={44} style={{ position: 'absolute', transform: [{ rotate: '-90deg' }] }}>
        <Circle {...ring} stroke={colors['border-neutral-02']} />
        <Circle
          {...ring}
          stroke={colors['background-accent-01']}
          strokeLinecap="round"
          strokeDasharray={AROUND}
          strokeDashoffset={AROUND * (1 - progress / 100)}
        />
      </Svg>
      <Text
        allowFontScaling={false}
        className="font-primary-600 text-12 text-text-neutral-01"
      >{`${progress}%`}</Text>
      {count > 1 && (
        <View className="absolute -top-0.5 -right-0.5 size-4 items-center justify-center rounded-full bg-background-accent-01">
          <Text allowFontScaling={false} className="font-primary-600 text-10 text-text-on-accent-01">
            {count > 9 ? '9+' : count}
          </Text>
        </View>
      )}
    </MapToolButton>
  );
};
