import type { ComponentType } from 'react';

import type { MapFeature, OverlayPlace, ToolPlace } from '@/map/state/mapFeature';

import { mapFeatures } from './mapFeatures';

const draw = (partsOf: (feature: MapFeature) => ComponentType[] | undefined) =>
  // The list never changes, so a position is a good key.
  mapFeatures.flatMap((feature) => partsOf(feature) ?? []).map((Part, position) => <Part key={position} />);

/** What the features have for one place of the map's screen. */
export const PluggedOverlays = ({ at }: { at: OverlayPlace }) => draw(({ overlays }) => overlays?.[at]);
export const PluggedTools = ({ at }: { at: ToolPlace }) => draw(({ tools }) => tools?.[at]);
