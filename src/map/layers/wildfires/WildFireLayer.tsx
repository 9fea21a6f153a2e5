import {
  CircleLayer,
  FillLayer,
  LineLayer,
  type OnPressEvent,
  SymbolLayer,
  VectorSource,
} from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';
import type { Feature } from 'geojson';

import { compileIconStyle, ICON_PRIORITY, ICON_ZOOM } from '@/map/layers/iconModel/mapIconModel';
import { has } from '@/map/state/layerKit/expressions';
import { LayerSlot } from '@/map/state/layerKit/LayerSlot';
import { useLabelAnchor } from '@/map/state/layerKit/useLabelAnchor';
import { useTapMode } from '@/map/state/layerKit/useTapMode';
import { useMapContext } from '@/map/state/MapContext';
import { useMapScreen } from '@/map/state/MapScreenContext';

import { areaStyle, circleStyle, outlineStyle, pointStyle } from './fireStyles';

const SLOT = 'wildfires-slot';
/** From farther off a finger covers many fires. */
const TAPS_ABOVE_ZOOM = 6;

interface Props {
  id: keyof typeof tilesets;
  selected: Feature | null;
  onPress?: (event: OnPressEvent) => void;
}

interface PerimeterProps extends Props {
  /** The property that tells this set's fires apart. */
  knownBy: string;
  outlineBelow?: string;
}

const Perimeters = ({ id, selected, onPress, knownBy, outlineBelow = SLOT }: PerimeterProps) => (
  <VectorSource id={id} url={tilesets[id]} onPress={onPress}>
    <LineLayer
      id={`${id}_highlight`}
      sourceLayerID={id}
      belowLayerID={outlineBelow}
      filter={has(knownBy, selected?.properties?.[knownBy] ?? 'none')}
      style={outlineStyle}
    />
    <FillLayer id={id} sourceLayerID={id} belowLayerID={SLOT} style={areaStyle} />
  </VectorSource>
);

const Points = ({ id, selected, onPress }: Props) => {
  const icon = compileIconStyle({
    zoom: ICON_ZOOM.wildfire,
    priority: ICON_PRIORITY.wildfire,
    allowOverlap: !!selected,
  });
  return (
    <VectorSource id={id} url={tilesets[id]} onPress={onPress}>
      <SymbolLayer
        id={id}
        sourceLayerID={id}
        belowLayerID={SLOT}
        minZoomLevel={icon.minZoomLevel}
        maxZoomLevel={22}
        style={{ ...icon.style, ...pointStyle }}
      />
      <CircleLayer
        id={`${id}_highlight`}
        sourceLayerID={id}
        belowLayerID={id}
        maxZoomLevel={22}
        style={circleStyle}
      />
    </VectorSource>
  );
};

const Fires = () => {
  const { handleWildfirePress } = useMapScreen().presses;
  const selected = useMapContext(({ activeDrawer, selectedWildfire }) =>
    activeDrawer?.type === 'wildfire' ? activeDrawer.wildfire : selectedWildfire,
  );
  const isNear = useMapContext(({ zoomLevel }) => zoomLevel > TAPS_ABOVE_ZOOM);
  const { isPlacing, isMeasuring } = useTapMode();
  const open = ({ features: [fire] }: OnPressEvent) => {
    if (fire) void handleWildfirePress(fire);
  };
  const fires = { selected, onPress: isNear && !isPlacing && !isMeasuring ? open : undefined };
  return (
    <>
      <Perimeters {...fires} id="canadaPerimeterFires" knownBy="name" />
      <Points {...fires} id="activeFiresCanada" />
      <Perimeters {...fires} id="wildfirePerimeters" knownBy="OBJECTID" outlineBelow={useLabelAnchor()} />
      <Points {...fires} id="wildfirePoints" />
    </>
  );
};

/** The fires that burn now, while they are the chosen weather. The user's dot stays above them. */
export const WildFireLayer = () => {
  const isOn = useMapContext((map) => map.currentWeatherVisibility?.name === 'wildfires');
  return (
    <>
      <LayerSlot id={SLOT} />
      {isOn && <Fires />}
    </>
  );
};
