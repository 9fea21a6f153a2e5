import type { ActiveDrawer, DrawerOf } from './activeDrawer';
import type { MapContextValue, MapStore } from './createMapStore';
import { initialSelections } from './mapMembers';

const forms = ['waypoint-create', 'waypoint-edit', 'hazard-report', 'route-form', 'offline-map'] as const;

/** A route that is being measured, the crosshair for a hazard, or the kind of a form's drawer. */
export type Work = 'route' | 'hazard-place' | (typeof forms)[number];

export const formOf = (drawer: ActiveDrawer | null) => forms.find((form) => form === drawer?.type);

type State = Pick<MapContextValue, 'activeDrawer' | 'measuring' | 'hazardPlacementVisible'>;

/** These only show something, and lie over what the user is making. */
export const isOfLayers = (drawer: ActiveDrawer | null): drawer is DrawerOf<'layers' | 'species-layers'> =>
  drawer?.type === 'layers' || drawer?.type === 'species-layers';

/** The active drawer, or the one beneath that of the layers. */
export const drawerInHand = (drawer: ActiveDrawer | null): ActiveDrawer | null =>
  isOfLayers(drawer) ? (drawer.openedFrom ?? null) : drawer;

/** What the user is making on the map, if anything: taps belong to it, and what opens opens over it. */
export const workInHand = ({ activeDrawer, measuring, hazardPlacementVisible }: State): Work | undefined => {
  if (hazardPlacementVisible) return 'hazard-place';
  if (measuring) return 'route';
  return formOf(drawerInHand(activeDrawer));
};

/** The middle of the map is a choice then, and nothing else may move it. */
export const isPlacing = (state: State) =>
  ['waypoint-create', 'hazard-report'].includes(workInHand(state) ?? '');

/** For what opens beside the drawers: they close, unless the user is making something. */
export const closeUnlessWorking = ({ getState }: MapStore) => {
  if (!workInHand(getState())) getState().resetDrawers();
};

/** Stays the same for as long as the user works with a form, also when its drawer moves to another place. */
export const openingOf = (drawer: ActiveDrawer | null) =>
  drawer && 'opening' in drawer ? drawer.opening : drawer;

/** All that brings the user's work back once what opened over it has closed. Nothing, if there is none to lose. */
export const recordWork = (state: MapContextValue) => {
  const work = workInHand(state);
  if (!work || work === 'hazard-place' || (work === 'route' && state.routePoints.length === 0)) return [];
  const names = Object.keys(initialSelections()) as (keyof ReturnType<typeof initialSelections>)[];
  const selections = Object.fromEntries(names.map((name) => [name, state[name]]));
  const members = {
    ...(selections as ReturnType<typeof initialSelections>),
    closestWater: state.closestWater,
    activeDrawer: drawerInHand(state.activeDrawer),
  };
  return [{ members, centre: state.centerCoordinates, zoom: state.zoomLevel }];
};
export type WorkAside = ReturnType<typeof recordWork>[number];

type MeasuredRoute = Pick<MapContextValue, 'routePoints' | 'routeMeasuring' | 'closestWater'>;

const beginsWith = (first: unknown) => (route: MeasuredRoute) => route.routePoints[0]?.point === first;

/** The route that begins with this point, also while something else lies over it. None once the user has left it. */
export const findRoute = ({ getState }: MapStore, first: unknown): MeasuredRoute | undefined =>
  [getState(), ...getState().aside.map(({ members }) => members)].find(beginsWith(first));

export const changeRoute = (map: MapStore, first: unknown, change: Partial<MeasuredRoute>) =>
  map.setState((state) => {
    const isIt = beginsWith(first);
    if (isIt(state)) return change;
    const aside = state.aside.map((work) =>
      isIt(work.members) ? { ...work, members: { ...work.members, ...change } } : work,
    );
    return { aside };
  });
