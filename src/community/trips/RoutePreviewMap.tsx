import { Camera, LineLayer, MapView, MarkerView, ShapeSource } from '@libs/map-view';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { featureCollection, lineString } from '@turf/helpers';
import type { Position } from 'geojson';
import { memo } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { pinsOf, type TripReportWaypoint } from '@/community/model/tripReports';
import { SATELLITE_STYLE } from '@/smallMaps';

/** What the sheet covers of the map. */
const SHEET_ALLOWANCE = 220;
const round = { lineCap: 'round', lineJoin: 'round' } as const;

const cornerOf = (line: Position[], pick: (one: number, other: number) => number) =>
  line.reduce((corner, position) => [pick(corner[0]!, position[0]!), pick(corner[1]!, position[1]!)]);

interface Props {
  /** At least two positions. */
  line: Position[];
  waypoints?: TripReportWaypoint[];
}

/** A route on a satellite map. Drawn once, so that the camera stays where the user has moved it. */
export const RoutePreviewMap = memo(function RoutePreviewMap({ line, waypoints }: Props) {
  const colors = useThemeColors();
  const { bottom } = useSafeAreaInsets();
  const accent = colors['background-accent-02'];
  return (
    <MapView
      style={{ flex: 1 }}
      styleURL={SATELLITE_STYLE}
      logoEnabled={false}
      attributionEnabled={false}
      scaleBarEnabled={false}
      compassEnabled
    >
      <Camera
        defaultSettings={{ centerCoordinate: line[Math.floor(line.length / 2)], zoomLevel: 12 }}
        bounds={{ ne: cornerOf(line, Math.max), sw: cornerOf(line, Math.min) }}
        padding={{
          paddingTop: 60,
          paddingLeft: 40,
          paddingRight: 40,
          paddingBottom: 40 + SHEET_ALLOWANCE + Math.max(bottom, 16),
        }}
        animationDuration={0}
      />
      <ShapeSource id="route-preview-shape" shape={featureCollection([lineString(line)])}>
        <LineLayer
          id="route-preview-outline"
          style={{ ...round, lineColor: colors['background-brand-02'], lineWidth: 7, lineOpacity: 0.5 }}
        />
        <LineLayer id="route-preview-line" style={{ ...round, lineColor: accent, lineWidth: 4 }} />
      </ShapeSource>
      {pinsOf(waypoints).map(({ uuid, title, position, hex }) => {
        const fill = { backgroundColor: hex ? `#${hex}` : accent };
        return (
          <MarkerView
            key={uuid ?? position.join()}
            coordinate={position}
            anchor={{ x: 0.5, y: 0.85 }}
            allowOverlap
          >
            <View pointerEvents="none" className="items-center gap-0.5">
              <View className="max-w-36 rounded-md px-1.5 py-0.5" style={fill}>
                <Text numberOfLines={1} className="font-primary-600 text-[10px] text-white">
                  {String(title || 'Waypoint')}
                </Text>
              </View>
              <View className="size-2.5 rounded-full border-2 border-white" style={fill} />
            </View>
          </MarkerView>
        );
      })}
    </MapView>
  );
});
