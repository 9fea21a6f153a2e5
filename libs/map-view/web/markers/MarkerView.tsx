import { areValidCoordinates } from '@libs/common/geo/coordinates';
import type { MarkerView as PhoneMarkerView } from '@rnmapbox/maps';
import { Marker } from 'maplibre-gl';
import { useLayoutEffect, useState, type ComponentProps } from 'react';
import { createPortal } from 'react-dom';
import { View } from 'react-native';

import { useMap } from '../MapContext';

export const MARKER_SELECTOR = '[data-map-marker]';

const createMarker = () => {
  const element = document.createElement('div');
  element.dataset.mapMarker = '';
  // The children say what they are; MapLibre would call the frame around them a button.
  element.setAttribute('role', 'none');
  element.setAttribute('aria-label', '');
  // It lies to the lower right of its place: only what is drawn there takes taps.
  element.style.pointerEvents = 'none';
  return new Marker({ element, anchor: 'top-left' });
};

type Props = Pick<
  ComponentProps<typeof PhoneMarkerView>,
  'anchor' | 'children' | 'coordinate' | 'pointerEvents' | 'style' | 'testID'
>;

const CENTER = { x: 0.5, y: 0.5 };

/** Views at a place on the map, above all its layers. */
export const MarkerView = ({
  coordinate,
  anchor = CENTER,
  children,
  pointerEvents,
  style,
  testID,
}: Props) => {
  const { map } = useMap();
  const [marker] = useState(createMarker);
  const [longitude, latitude] = coordinate;
  const isValid = areValidCoordinates(coordinate);

  useLayoutEffect(() => {
    if (isValid) marker.setLngLat([longitude!, latitude!]);
  }, [marker, isValid, longitude, latitude]);
  useLayoutEffect(() => {
    if (!isValid) return undefined;
    marker.addTo(map);
    return () => void marker.remove();
  }, [marker, map, isValid]);

  return createPortal(
    <div
      style={{
        transform: `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`,
        pointerEvents: pointerEvents === 'none' ? 'none' : 'auto',
      }}
    >
      <View style={style} testID={testID}>
        {children}
      </View>
    </div>,
    marker.getElement(),
  );
};
