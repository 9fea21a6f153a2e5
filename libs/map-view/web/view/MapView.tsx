import type { MapView as PhoneMapView } from '@rnmapbox/maps';
import type { Map, StyleSpecification } from 'maplibre-gl';
import {
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentProps,
  type PointerEvent,
  type Ref,
} from 'react';
import { View, type GestureResponderEvent } from 'react-native';

import 'maplibre-gl/dist/maplibre-gl.css';
import { exposeMap } from '../exposeMap';
import { MapContext } from '../MapContext';
import { mapSettings } from '../settings';
import { StyleSync } from '../style/StyleSync';
import { adaptStyle } from './adaptStyle';
import { createMap } from './createMap';
import { keepTrying } from './keepTrying';
import { listenForMapEvents } from './listenForMapEvents';
import { listenForPresses } from './listenForPresses';
import { createMapHandle, type MapHandle } from './mapHandle';
import { useGestures } from './useGestures';
import { useOrnaments } from './useOrnaments';

type Props = Omit<ComponentProps<typeof PhoneMapView>, 'ref'> & { ref?: Ref<MapHandle> };
type Parts = { map: Map; sync: StyleSync };

const DEFAULT_STYLE = 'mapbox://styles/mapbox/streets-v11';

const setBaseStyle = ({ map, sync }: Parts, style: string) => {
  // MapLibre would wait for the style before, which without a signal never comes.
  if (map.style && !sync.hasBaseStyle) map.setStyle({ version: 8, sources: {}, layers: [] }, { diff: false });
  sync.pause();
  map.setStyle(style.trimStart().startsWith('{') ? (JSON.parse(style) as StyleSpecification) : style, {
    diff: false, // a difference would take our layers away without a word
    transformStyle: (_previous, next) => adaptStyle(next),
  });
};

const fill = { position: 'absolute', inset: 0 } as const;

export const MapView = ({ ref, children, ...props }: Props) => {
  const frame = useRef<HTMLDivElement>(null);
  const declarations = useRef<HTMLDivElement>(null);
  const [parts, setParts] = useState<Parts>();

  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });

  useLayoutEffect(() => {
    if (!frame.current || !declarations.current) return undefined;
    const map = createMap(frame.current);
    const sync = new StyleSync(map, declarations.current);
    listenForMapEvents(map, sync, () => latest.current);
    listenForPresses(map, sync, {
      onPress: (place) => latest.current.onPress?.(place),
      onLongPress: (place) => latest.current.onLongPress?.(place),
    });
    if (mapSettings().exposeMap) exposeMap(map, sync);
    setParts({ map, sync });
    return () => map.remove();
  }, []);

  const style = props.styleJSON ?? props.styleURL ?? DEFAULT_STYLE;
  useLayoutEffect(() => {
    if (!parts) return undefined;
    setBaseStyle(parts, style);
    const retry = keepTrying(() => setBaseStyle(parts, style));
    const listeners = [
      parts.map.on('error', () => !parts.sync.hasBaseStyle && retry.failed()),
      parts.map.on('style.load', retry.stop),
    ];
    return () => {
      retry.stop();
      listeners.forEach((listener) => listener.unsubscribe());
    };
  }, [parts, style]);

  const label = props.accessibilityLabel ?? 'Map';
  useLayoutEffect(() => parts?.map.getCanvas().setAttribute('aria-label', label), [parts, label]);

  useGestures(parts?.map, props);
  useOrnaments(parts?.map, props);
  useImperativeHandle(ref, () => (parts ? createMapHandle(parts.map) : (null as never)), [parts]);

  // A mouse is a finger too; the toolkit's own touch events leave it out.
  const touch = (handler?: (event: GestureResponderEvent) => void) => (event: PointerEvent) =>
    handler?.(event as unknown as GestureResponderEvent);

  return (
    <View
      style={[{ flex: 1 }, props.style]}
      testID={props.testID}
      pointerEvents={props.pointerEvents}
      onLayout={props.onLayout}
    >
      <div
        ref={frame}
        style={fill}
        onPointerDown={touch(props.onTouchStart)}
        onPointerUp={touch(props.onTouchEnd)}
        onPointerCancel={touch(props.onTouchCancel)}
        onPointerLeave={(event) => event.buttons > 0 && touch(props.onTouchCancel)(event)}
      />
      <div ref={declarations} hidden>
        {parts && <MapContext.Provider value={parts}>{children}</MapContext.Provider>}
      </div>
    </View>
  );
};
