import type { System } from './nativeModules';
import { adopt } from './standIn';
import { density, type NativeView } from './views';

/** What every base map of the vendor names. */
const baseLabels = ['water-label', 'waterway-label', 'poi-label'];

interface Layer {
  id: string;
  belowLayerID?: string;
  filter?: unknown[];
  reactStyle?: object;
}

/** A style's layers, from the bottom up, as the SDK puts them there. Some wait for the layer that they go below. */
const createOrder = (style = '', mayWait = true) => {
  const order: string[] = style.startsWith('{')
    ? JSON.parse(style).layers.map(({ id }: Layer) => id)
    : baseLabels.slice();
  let waiting: Layer[] = [];
  const add = (layer: Layer) => {
    const { id, belowLayerID: above } = layer;
    if (order.includes(id)) return;
    if (above && !order.includes(above)) return void (mayWait && waiting.push(layer));
    order.splice(above ? order.indexOf(above) : order.length, 0, id);
    const freed = waiting.filter(({ belowLayerID }) => belowLayerID === id);
    waiting = waiting.filter((each) => !freed.includes(each));
    freed.forEach(add);
  };
  /** Also when the layer came with the style. */
  const remove = ({ id }: Layer) => void (order.includes(id) && order.splice(order.indexOf(id), 1));
  return { order, add, remove };
};

interface Pose {
  zoom: number;
  heading: number;
  pitch: number;
}

interface Stop extends Partial<Pose> {
  centerCoordinate?: string;
  bounds?: string;
}

/**
 * What the map's SDK makes of its views. Each rule differs from what a browser does, and an app that doesn't know it
 * fails on phones alone.
 */
export const createMaps = (system: System, send: (view: NativeView, name: string, event: object) => void) => {
  const maps = new Map<
    number,
    { style?: string; layers: Map<number, Layer>; stack: ReturnType<typeof createOrder> }
  >();
  const cameras = new Map<number, Pose & { centre: number[] }>();
  let shown: NativeView[] = [];
  const found: string[] = [];

  /** The app hears of it, and that the map rests again. */
  const tell = (tag: number) => {
    const view = shown.find(
      ({ name, children }) => name === 'RNMBXMapView' && children.some((each) => each.tag === tag),
    );
    if (!view) return;
    const { centre, ...pose } = cameras.get(tag)!;
    const [x, y] = centre as [number, number];
    const bounds = { ne: [x + 0.1, y + 0.1], sw: [x - 0.1, y - 0.1] };
    const payload = { properties: { center: centre, bounds, ...pose }, gestures: { isGestureActive: false } };
    for (const type of ['camerachanged', 'mapidle']) send(view, 'topMapChange', { type, payload });
  };

  const move = (tag: number, { centerCoordinate, bounds, zoom, heading, pitch }: Stop) => {
    const camera = cameras.get(tag) ?? { centre: [0, 0], zoom: 0, heading: 0, pitch: 0 };
    const to = centerCoordinate ? JSON.parse(centerCoordinate) : bounds && JSON.parse(bounds).features[0];
    const [longitude, latitude] = to?.geometry.coordinates ?? camera.centre;
    // Android moves before it zooms. With the whole world in view there is only one latitude.
    const isFixed = system === 'android' && camera.zoom === 0;
    cameras.set(tag, {
      zoom: zoom ?? (bounds ? 12 : camera.zoom),
      heading: heading ?? camera.heading,
      pitch: pitch ?? camera.pitch,
      centre: [longitude, isFixed ? 0 : latitude],
    });
    setTimeout(() => tell(tag));
  };

  const layersOf = (map: NativeView) => {
    const inside = (view: NativeView): NativeView[] => [view, ...view.children.flatMap(inside)];
    return inside(map).filter(({ name }) => /^RNMBX.+Layer$/.test(name));
  };

  /** What a layer has once been given stays, unless something else takes its place. */
  const findKept = (layer: Layer, before: Layer) => {
    const style = layer.reactStyle ?? {};
    const kept = Object.keys(before.reactStyle ?? {}).filter((name) => !(name in style));
    if (system === 'ios' && before.filter?.length && !layer.filter?.length) kept.push('filter');
    if (kept.length > 0) found.push(`"${layer.id}" keeps its old ${kept.join(', ')}.`);
  };

  /** What ends the app on Android: a style without the source that it should have, and a value that is taken back. */
  const findCrashes = (view: NativeView) => {
    if (system !== 'android') return;
    for (const { props } of layersOf(view))
      if (props.belowLayerID === null) found.push(`"${props.id}" no longer names the layer above it.`);
    if (!view.props.styleURL?.startsWith('{')) return;
    const { sources } = JSON.parse(view.props.styleURL);
    for (const { name, props } of view.children)
      if (name === 'RNMBXVectorSource' && props.existing && !(props.id in sources))
        found.push(`The base map has no source "${props.id}".`);
  };

  const drawMap = (view: NativeView) => {
    findCrashes(view);
    const { styleURL: style } = view.props;
    const before = maps.get(view.tag);
    const isNewStyle = !before || before.style !== style;
    // On iPhones they would wait forever.
    const stack = isNewStyle ? createOrder(style, system === 'android') : before.stack;
    const known = isNewStyle ? new Map<number, Layer>() : before.layers;
    const layers = new Map(layersOf(view).map(({ tag, props }) => [tag, props as Layer]));
    for (const [tag, layer] of known) if (!layers.has(tag)) stack.remove(layer);
    for (const [tag, layer] of layers)
      if (known.has(tag)) findKept(layer, known.get(tag)!);
      else stack.add(layer);
    maps.set(view.tag, { style, layers, stack });
  };

  const draw = (views: NativeView[]) => {
    shown = views;
    for (const { name, tag, props } of views) {
      if (name !== 'RNMBXCamera' || cameras.has(tag)) continue;
      if (props.defaultStop) move(tag, props.defaultStop);
      if (props.stop) move(tag, props.stop);
    }
    views.filter(({ name }) => name === 'RNMBXMapView').forEach(drawMap);
  };

  /** iPhones don't ask. */
  const keepsTaps = ({ pointerEvents, width }: NativeView['props']) =>
    system === 'ios' && pointerEvents === 'none' && width !== 1;

  const told = new Set<string>();
  /** What a user would see or feel, each once. */
  const newProblems = () => {
    for (const [tag, { style, layers, stack }] of maps) {
      if (!shown.some((view) => view.tag === tag)) continue;
      const { order, add } = createOrder(style);
      layers.forEach(add);
      const [id, onMap] = [order, stack.order].map((each) =>
        each.find((_, at) => order[at] !== stack.order[at]),
      );
      if (id && !stack.order.includes(id)) found.push(`"${id}" is gone from the map.`);
      else if (id) found.push(`"${id}" has left its place among the map's layers to "${onMap}".`);
    }
    if (shown.some(({ tag }) => cameras.get(tag)?.centre[1] === 0)) found.push('A map opens on the equator.');
    const reach = (hitbox = { width: 44 }) => hitbox.width / (system === 'android' ? density : 1);
    const missed = shown.filter(
      // The SDK's own dot for the user is large itself.
      ({ props }) => props.hasPressListener && props.id !== 'mapboxUserLocation' && reach(props.hitbox) < 20,
    );
    if (missed[0]) found.push(`Fingers miss ${missed.map(({ props }) => props.id).join(', ')} on the map.`);
    if (shown.some(({ name, props }) => name === 'RNMBXMarkerView' && keepsTaps(props)))
      found.push('A pin that takes no taps keeps them from the map.');
    const fresh = [...new Set(found.splice(0))].filter((problem) => !told.has(problem));
    fresh.forEach((problem) => told.add(problem));
    return fresh;
  };

  const updateCameraStop = async (tag: number, stop: Stop) => move(tag, stop);
  const shownCamera = () => shown.findLast(({ tag }) => cameras.has(tag))!;
  /** Of the map on top. One that follows the user takes its tilt from there. */
  const camera = () => {
    const { tag, props } = shownCamera();
    return { ...cameras.get(tag)!, ...(props.followUserLocation && { pitch: props.followPitch ?? 0 }) };
  };
  /** Phones refuse to look through a layer that the map lacks. */
  const lookInside = async (tag: number, _area: unknown, _filter: unknown, ids: string[] | null) => {
    const missing = (ids ?? []).filter((id) => !maps.get(tag)?.stack.order.includes(id));
    if (missing.length > 0) found.push(`A tap finds nothing, as the map lacks ${missing.join(', ')}.`);
    const data = { type: 'FeatureCollection', features: [] };
    return adopt({ data: system === 'android' ? JSON.stringify(data) : data });
  };
  const look = {
    getZoom: async () => adopt({ zoom: 12 }),
    getCenter: async () => adopt({ center: [-111.69, 45.4] }),
    getVisibleBounds: async () =>
      adopt({
        visibleBounds: [
          [-111.6, 45.5],
          [-111.8, 45.3],
        ],
      }),
    getPointInView: async () => adopt({ pointInView: [195, 422] }),
    queryRenderedFeaturesAtPoint: lookInside,
    queryRenderedFeaturesInRect: lookInside,
  };

  /** As when the user turns with the phone. */
  const turn = (heading: number) => move(shownCamera().tag, { heading });
  return {
    draw,
    newProblems,
    camera,
    turn,
    modules: { RNMBXCameraModule: { updateCameraStop }, RNMBXMapViewModule: look },
  };
};
