export interface DrawerConfig {
  /** Heights at which the drawer rests, lowest first: shares of the screen, or points. */
  snapPoints: readonly (string | number)[];
  /** Where it opens; 2 if nothing else is said. */
  defaultSnapIndex?: number;
  /** The content may measure how high the drawer opens. */
  dynamicRestingSnap?: true;
  enablePanDownToClose?: false;
  /** How far a finger moves before the drawer follows it: a form's fields are to be tapped in peace. */
  activeOffsetY?: [number, number];
  handleBg?: string;
  /** What the drawer does when the keyboard closes. */
  keyboardBlurBehavior?: 'none' | 'restore';
}

const standard = ['20%', '35%', '55%', '100%'] as const;
/** The lowest height stands twice, so that these drawers open at index 2 like the others. */
const compact = ['23%', '23%', '60%', '100%'] as const;
const route = ['12%', '35%', '55%', '100%'] as const;
const layers = ['20%', '35%', '50%', '100%'] as const;
const hazard = ['20%', '45%', '65%', '100%'] as const;

const handleBg = 'bg-background-neutral-01';
const activeOffsetY: [number, number] = [-5, 5];

/** Every kind of drawer that the map can show, and how its sheet behaves. */
export const DRAWER_CONFIGS = {
  'measure-route': { snapPoints: route, enablePanDownToClose: false, handleBg },
  wildfire: { snapPoints: standard, handleBg },
  'poi-v2': { snapPoints: compact, dynamicRestingSnap: true },
  'flow-site': { snapPoints: standard },
  'tide-station': { snapPoints: standard },
  'waterbody-v2': { snapPoints: compact, dynamicRestingSnap: true },
  'waypoint-create': {
    snapPoints: ['20%', '35%', '65%', '100%'],
    activeOffsetY,
    handleBg,
    keyboardBlurBehavior: 'none',
  },
  'waypoint-edit': { snapPoints: standard, activeOffsetY, handleBg, keyboardBlurBehavior: 'none' },
  'waypoint-view': { snapPoints: standard, activeOffsetY },
  'journal-entry': { snapPoints: standard },
  'species-layers': { snapPoints: layers, handleBg },
  layers: { snapPoints: layers, defaultSnapIndex: 3, handleBg },
  'offline-map': { snapPoints: [160, '100%'], defaultSnapIndex: 0, handleBg },
  trail: { snapPoints: standard },
  tracking: { snapPoints: standard, defaultSnapIndex: 1 },
  'route-form': { snapPoints: route, handleBg },
  'saved-route': { snapPoints: route },
  'measured-line': { snapPoints: route },
  'tu-event': { snapPoints: standard },
  'tu-chapter': { snapPoints: standard },
  'tu-priority-water': { snapPoints: standard },
  'tu-costa': { snapPoints: standard, defaultSnapIndex: 1 },
  'flatwater-centroid': { snapPoints: standard },
  // It holds no more than a title, and the area is to be seen.
  'map-pack': { snapPoints: standard, defaultSnapIndex: 0 },
  'td-paddle-trail': { snapPoints: standard },
  'carp-slam-beat': { snapPoints: standard },
  'carp-slam-poi': { snapPoints: standard },
  'land-trust': { snapPoints: standard },
  'waterbody-route': { snapPoints: standard },
  cicada: { snapPoints: standard, handleBg },
  'waterbody-route-selector': { snapPoints: standard },
  caltrout: { snapPoints: standard },
  'conservation-easement': { snapPoints: standard },
  hazard: { snapPoints: hazard },
  'hazard-report': { snapPoints: hazard, handleBg, keyboardBlurBehavior: 'none' },
  location: { snapPoints: ['23%', '23%', '55%', '100%'] },
  'paddle-event': { snapPoints: ['23%', '35%', '55%', '100%'] },
} satisfies Record<string, DrawerConfig>;

export type DrawerType = keyof typeof DRAWER_CONFIGS;

/** The given snap point, or else the one at which a drawer opens, within those that it has. */
export const getSafeSnapIndex = (type: DrawerType, index?: number): number => {
  const config: DrawerConfig | undefined = DRAWER_CONFIGS[type];
  const last = (config?.snapPoints ?? standard).length - 1;
  return Math.min(Math.max(index ?? config?.defaultSnapIndex ?? 2, 0), last);
};

/** Shares of the window's height: how much a drawer covers, and what stays free above the point on the map. */
export const HAZARD_REPORT_DRAWER_SNAP_HEIGHT_FRACTION = 0.45;
export const WAYPOINT_CREATE_DRAWER_SNAP_HEIGHT_FRACTION = 0.75;
export const WAYPOINT_CREATE_MAP_TOP_INSET_FRACTION = 0.4;
export const WAYPOINT_CREATE_MAP_TOP_INSET_MIN_PX = 70;

const padding = (paddingTop: number, paddingBottom: number) => ({
  paddingTop: Math.round(paddingTop),
  paddingRight: 0,
  paddingBottom: Math.round(paddingBottom),
  paddingLeft: 0,
});

/** Keeps a hazard in view above the form in which it is reported. */
export const getHazardReportCameraPadding = (windowHeight: number) =>
  padding(0, windowHeight * HAZARD_REPORT_DRAWER_SNAP_HEIGHT_FRACTION);

/** Keeps a point in view above a tall drawer: a waypoint being made, a dropped pin. */
export const getWaypointCreateCameraPadding = (windowHeight: number) =>
  padding(
    Math.max(WAYPOINT_CREATE_MAP_TOP_INSET_MIN_PX, windowHeight * WAYPOINT_CREATE_MAP_TOP_INSET_FRACTION),
    windowHeight * WAYPOINT_CREATE_DRAWER_SNAP_HEIGHT_FRACTION,
  );

/** Above this a drawer is a page of its own, and the map behind it is at rest. */
const LARGEST_COVER = 0.6;
/** In points: the brand's name, the filters under it, and the pin that stands on a chosen point. */
const HEADER_COVER = 180;

/** Keeps a point in view above a drawer, which rests at its usual height unless a snap point is given. */
export const getDrawerCameraPadding = (type: DrawerType, windowHeight: number, snapIndex?: number) => {
  const height = DRAWER_CONFIGS[type].snapPoints[getSafeSnapIndex(type, snapIndex)] ?? 0;
  const share = typeof height === 'number' ? height / windowHeight : Number.parseFloat(height) / 100;
  return padding(HEADER_COVER, windowHeight * Math.min(share, LARGEST_COVER));
};
