import { useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';

import { WindCanvas } from './WindCanvas';
import type { WindData } from './windData';
import { createWindParticles, trailColors, type WindPen } from './windParticles';

/** Trails that drift over the map with the wind. Frames read the camera from the store, and render nothing. */
export const WindParticleLayer = ({ windData }: { windData: WindData }) => {
  const map = useMapStore();
  const zoomLevel = useMapContext((state) => state.zoomLevel);
  const isTopographic = useMapLayersContext(({ mapStyleObject }) => mapStyleObject.name === 'Topographic');
  const colors = useMemo(() => trailColors(isTopographic), [isTopographic]);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const pen = useRef<WindPen>(null);
  const isStill = useReducedMotion();

  useEffect(() => {
    if (!height || isStill) return undefined;
    const { update, draw } = createWindParticles(windData, { width, height, zoomLevel });
    let count = 0;
    const advance = () => {
      const { visibleBounds, mapHeadingShared } = map.getState();
      if (visibleBounds) update(visibleBounds, mapHeadingShared.get());
      count += 1;
      if (count % 2 === 0 && pen.current) draw(pen.current);
      frame = requestAnimationFrame(advance);
    };
    let frame = requestAnimationFrame(advance);
    return () => cancelAnimationFrame(frame);
  }, [map, windData, width, height, zoomLevel, isStill]);

  return (
    <View
      aria-hidden
      pointerEvents="none"
      className="absolute inset-0 overflow-hidden"
      onLayout={({ nativeEvent: { layout } }) => setSize(layout)}
    >
      <WindCanvas ref={pen} width={width} height={height} colors={colors} />
    </View>
  );
};
