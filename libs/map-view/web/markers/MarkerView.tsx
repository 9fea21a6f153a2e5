import { areValidCoordinates } from '@libs/common/geo/coordinates';
import type { MarkerView as PhoneMarkerView } from '@rnmapbox/maps';
import { Marker } from 'maplibre-gl';
import { useEffect, useLayoutEffect, useRef, type ComponentProps } from 'react';
import { createPortal } from 'react-dom';
import { View } from 'react-native';

import { useMap } from '../MapContext';

export const MARKER_SELECTOR = '[data-map-marker]';

type Props = Pick<
  ComponentProps<typeof PhoneMarkerView>,
  'anchor' | 'children' | 'coordinate' | 'pointerEvents' | 'style' | 'testID'
>;

const CENTER = { x: 0.5, y: 0.5 };

/** It lies to the lower right of its place: only what is drawn there takes taps. */
const frameStyle = { pointerEvents: 'none' } as const;

const PlacedView = ({
  coordinate: [longitude, latitude],
  anchor = CENTER,
  children,
  pointerEvents,
  style,
  testID,
}: Props) => {
  const { map } = useMap();
  const frame = useRef<HTMLDivElement>(null);
  const marker = useRef<Marker>(null);

  useLayoutEffect(() => {
    marker.current ??= new Marker({ element: frame.current!, anchor: 'top-left' });
    marker.current.setLngLat([longitude!, latitude!]);
  }, [longitude, latitude]);
  useLayoutEffect(() => void marker.current!.addTo(map), [map]);
  // Not sooner: React takes the frame out by itself, and would miss it.
  useEffect(() => () => void marker.current!.remove(), []);

  // All in one container: in each, React listens for every kind of event, and there may be hundreds of markers.
  return createPortal(
    // The children say what they are; MapLibre would call the frame around them a button.
    <div ref={frame} data-map-marker="" role="none" aria-label="" style={frameStyle}>
      <div
        style={{
          transform: `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`,
          pointerEvents: pointerEvents === 'none' ? 'none' : 'auto',
        }}
      >
        <View style={style} testID={testID}>
          {children}
        </View>
      </div>
    </div>,
    map.getCanvasContainer(),
  );
};

/** Views at a place on the map, above all its layers. */
export const MarkerView = (props: Props) =>
  areValidCoordinates(props.coordinate) && <PlacedView {...props} />;
