import { Camera, MapView, offlineManager } from '@libs/map-view';
import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/cn';
import { StrictMode, useEffect, useRef } from 'react';
import { Pressable, Text, View } from 'react-native';

import { MapLabLayers } from './MapLabLayers';
import { mapLabStyles, type MapLabStyle } from './mapLabStyles';
import { mapLabSwitches, useMapLab } from './useMapLab';

declare global {
  /** What the lab's map offers to code, for tests and the browser's console. */
  var mapLab: { map: MapView | null; camera: Camera | null; offline: typeof offlineManager };
}

const start = { centerCoordinate: [-111.72, 45.3], zoomLevel: 10 };

type ChipProps = { label: string; isOn?: boolean; onPress: () => void };
const Chip = ({ label, isOn = false, onPress }: ChipProps) => (
  <Pressable
    accessibilityRole="button"
    {...choiceState(isOn)}
    onPress={onPress}
    className={cn('rounded-full px-3 py-1', isOn ? 'bg-background-brand-01' : 'bg-background-neutral-03')}
  >
    <Text className={cn('text-14', isOn ? 'text-text-brand-on-brand-01' : 'text-text-neutral-01')}>
      {label}
    </Text>
  </Pressable>
);

const LabMap = () => {
  const { on, style, report } = useMapLab();
  const map = useRef<MapView>(null);
  const camera = useRef<Camera>(null);
  useEffect(() => {
    globalThis.mapLab = {
      get map() {
        return map.current;
      },
      get camera() {
        return camera.current;
      },
      offline: offlineManager,
    };
  }, []);
  return (
    <MapView
      ref={map}
      style={{ flex: 1 }}
      {...mapLabStyles[style]}
      accessibilityLabel="Lab map"
      compassEnabled
      onPress={() => report('map')}
      onLongPress={() => report('long press')}
    >
      <Camera ref={camera} defaultSettings={start} followUserLocation={on.Follow} followZoomLevel={12} />
      <MapLabLayers />
    </MapView>
  );
};

/** Every ability of the map on one screen, to try by hand and for its end-to-end tests. */
export const MapLab = () => {
  const { on, style, hour, pressed, toggle, choose, nextHour } = useMapLab();
  return (
    <StrictMode>
      <View className="flex-1 bg-background-neutral-01">
        <View className="flex-1">{on.Map && <LabMap />}</View>
        <Text testID="pressed" className="px-3 pt-2 text-16 text-text-neutral-01">
          {pressed}
        </Text>
        <View className="flex-row flex-wrap gap-2 p-3">
          {mapLabSwitches.map((name) => (
            <Chip key={name} label={name} isOn={on[name]} onPress={() => toggle(name)} />
          ))}
          <Chip label={`Hour ${hour}`} onPress={nextHour} />
          {(Object.keys(mapLabStyles) as MapLabStyle[]).map((name) => (
            <Chip key={name} label={name} isOn={style === name} onPress={() => choose(name)} />
          ))}
        </View>
      </View>
    </StrictMode>
  );
};
