import type { MapView as PhoneMapView } from '@rnmapbox/maps';
import type { Map } from 'maplibre-gl';
import type { ComponentProps } from 'react';

import type { StyleSync } from '../style/StyleSync';
import { mapState } from './mapState';

type MapEventProps = Pick<
  ComponentProps<typeof PhoneMapView>,
  'onCameraChanged' | 'onDidFinishLoadingMap' | 'onDidFinishLoadingStyle' | 'onMapIdle' | 'onMapLoadingError'
>;

/** Passes the map's events on to the handlers of the latest render. */
export const listenForMapEvents = (map: Map, sync: StyleSync, props: () => MapEventProps) => {
  map.on('move', ({ originalEvent }) =>
    props().onCameraChanged?.(mapState(map, originalEvent !== undefined)),
  );
  const rest = () => props().onMapIdle?.(mapState(map, false));
  map.on('idle', rest);
  // Without a base style, as without a signal, the map never says "idle".
  let hasNoStyle = false;
  map.on('moveend', () => hasNoStyle && rest());
  map.on('load', () => props().onDidFinishLoadingMap?.());
  map.on('style.load', () => {
    hasNoStyle = false;
    props().onDidFinishLoadingStyle?.();
  });
  map.on('error', (event) => {
    console.warn(`Map: ${event.error.message}`);
    // The map says "idle" only after a frame, and draws none for a tile that failed.
    if ('sourceId' in event) map.triggerRepaint();
    if (sync.hasBaseStyle) return;
    props().onMapLoadingError?.();
    hasNoStyle = true;
    if (!map.isMoving()) rest();
  });
};
