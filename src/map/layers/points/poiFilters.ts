import type { Feature } from 'geojson';

import { type Expression } from '@/map/state/layerKit/expressions';

type Switches = Record<number, boolean | undefined>;

/** Only the kinds that are switched on. */
export const isShownType = (...visibilities: Switches[]): Expression => {
  const shown = visibilities.flatMap((switches) =>
    Object.entries(switches).flatMap(([id, isOn]) => (isOn ? [Number(id)] : [])),
  );
  return ['in', ['get', 'pointOfInterestTypeId'], ['literal', shown]];
};

export const isNamed: Expression = ['!=', ['get', 'name'], 'no name'];

export const idOf = (feature: Feature | null | undefined) => feature?.properties?.id ?? feature?.id;

/** No test when nothing is selected. Some tiles hold their ids as numbers, others as texts. */
export const isOther = (selected: Feature | null | undefined): Expression[] => {
  const id = idOf(selected);
  return id === undefined || id === null ? [] : [['!=', ['to-string', ['get', 'id']], String(id)]];
};
