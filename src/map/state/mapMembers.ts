import type { Coordinates } from '@libs/common/geo/coordinates';
import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import type { PointOfInterest } from '@libs/common/records/PointOfInterest';
import type { Route } from '@libs/common/records/Route';
import type { Feature, LineString, Point, Position } from 'geojson';

import { getDefaultWaypointIconTypeForApp } from '@/waypoints/model/getDefaultWaypointIconTypeForApp';
import { DEFAULT_WAYPOINT_COLOR } from '@/waypoints/model/waypointColors';

import type { MarkerArea } from './markerArea';
import type { SavedPack } from './offline/savedPack';
import type { ActiveDownload, DirectionsRoute, RoutePoint, Waypoint, WeatherVisibility } from './records';
import type { RegionsInView } from './regionsInView';

/** The same each time, so that clearing an empty list redraws nothing. */
const noRoutePoints: RoutePoint[] = [];

/** What the user chose on the map, and the tools in use. Closing a drawer brings all of it back to this. */
export const initialSelections = () => ({
  /** Where the sheet was last told to go: a new record each time. Null leaves it where it is, or where it opens. */
  drawerSnap: null as { index: number } | null,
  /** Where the last tap on the map or on a land parcel landed. */
  pressedCoordinates: null as Position | null,

  /** A water opened by a search, a link or a river's own layer. */
  userSelectedWater: null as BodyOfWater | null,
  /** A water tapped on the detailed layer. */
  userSelectedHydrologyWater: null as BodyOfWater | null,
  userSelectedStillWaterHydrology: null as BodyOfWater | null,
  userSelectedGuidebookStillwater: null as BodyOfWater | null,
  selectedPoint: null as PointOfInterest | null,
  /** The highlighted point: a place, waypoint, gauge, tide station or catch, or the last measured point. */
  selectedPointFeature: null as Feature<Point> | null,
  /** A place that the user points out: for a new waypoint, while measuring, in the location picker. */
  selectedLocation: null as Feature<Point> | null,
  /** A gauge opened from a water's list. */
  selectedFlowSite: null as Feature<Point> | null,
  selectedWaypoint: null as Waypoint | null,
  /** The user's own route; `measuredLine` draws it. */
  userSelectedRoute: null as Route | null,
  selectedWaterBodyRoute: null as Feature | null,
  /** Curated routes that start at the same point, for the user to choose from. */
  selectedPotentialWaterBodyRoutes: null as Feature[] | null,
  selectedWaterBodyStartPoint: null as Feature<Point> | null,
  selectedFlatwaterRoute: null as Feature | null,
  selectedWaterTrailStartPoint: null as Feature<Point> | null,
  selectedWaterTrailEndPoint: null as Feature<Point> | null,
  selectedTrailFeature: null as Feature | null,
  selectedCalTroutSite: null as Feature | null,
  selectedLandTrustPoi: null as Feature<Point> | null,
  selectedCicadaFeature: null as Feature | null,
  selectedWildfire: null as Feature | null,
  /** A saved offline map; its bounds are outlined. */
  selectedMapPack: null as SavedPack | null,
  selectedLayersDrawer: false,
  selectedSpeciesLayersDrawer: false,

  /** Taps add points to a route in place of opening drawers. */
  measuring: false,
  /** The way between the last two points is being computed. */
  routeMeasuring: false,
  routePoints: noRoutePoints,
  measuredLine: null as Feature<LineString> | LineString | null,
  /** In miles, as a text with two decimals. */
  distanceToPoint: null as string | number | null,
  directionsPreviewLine: null as DirectionsRoute | null,
  editRoute: false,

  /** What the waypoint form, or the pin of the open waypoint, looks like. */
  selectedWaypointIcon: getDefaultWaypointIconTypeForApp(),
  waypointColorSelected: DEFAULT_WAYPOINT_COLOR as string,
  /** While a waypoint is placed or moved, taps on layers do nothing. */
  creatingMyPlace: false,
  editMyPlace: false,

  /** The user moves the map until a hazard is under the crosshair. */
  hazardPlacementVisible: false,

  /** The user chooses the area of an offline map. */
  selectedDownloadMap: false,
  /** The name typed for it. */
  changeTitle: '',
  qualityDownloadSelection: 'Quick Download' as 'Quick Download' | 'Full Download',
  loadingOfflineMapConfigs: false,
  /** The map is busy; closing the drawer then keeps what is selected. */
  loading: false,
});

/** What the user is busy with besides drawers. Who begins a mode ends it; closing a drawer doesn't. */
export const initialModes = () => ({
  /** The map only serves as a background: taps do nothing, and the tools are gone. */
  disableTapActions: false,
  /** Off while the user picks a gauge: then all of them show, from however far. */
  isZoomFilteringOn: true,
  /** A route is being recorded, or its recording is paused. */
  isTrackingActive: false,
  /** How much of the map's lower edge the card of a paused recording covers, in points. The tools stand above it. */
  pausedCardCover: 0,
  /** Where the user is meanwhile; the recorded line lags behind. */
  liveCoords: null as Coordinates | null,
  /** Raised by one each time that a link asks for the menu of tools. */
  mapToolsFabOpenRequest: 0,
  /** The map service has refused an offline map, and the user is still to be told. */
  downloadTooLargeVisible: false,
});

/** What outlives a drawer. */
export const initialSurroundings = () => ({
  creatingRoute: '',
  routeDescription: null as string | null,
  /** The water along which a route is measured. */
  closestWater: null as Feature | null,
  /** The places in view when a water was opened. */
  poisInView: null as Feature<Point>[] | null,
  /** Coordinates that the user has typed into the search. */
  suggestedPointFeature: null as Feature<Point> | null,

  currentWeatherVisibility: null as WeatherVisibility | null,
  /** An ISO date and time. */
  weatherLayerTimestamp: null as string | null,
  weatherLayerTimestampOptions: null as Date[] | null,
  windForecastHour: '00',
  windForecastHours: [] as string[],
  /** A finger is on the map, which the wind's trails can't follow. */
  windPausedByTouch: false,
  /** Which run of the weather model the wind comes from. */
  windModelRun: null as { date: string; cycle: string } | null,

  /** Of the cicada overlay: the day, counted from today, and how many inches down the soil is measured. */
  cicadaDayIndex: 0,
  cicadaDepth: 7,
  /** For a layer of the outside maker's depth charts to raise while it loads them. */
  navionicsDownloading: false,
  /** In degrees, of the camera at rest; `mapHeadingShared` follows it every frame. */
  mapHeading: 0,
  /** These trail the camera by 300 ms: layers go by the zoom, and searches rank by the centre. */
  zoomLevel: 0,
  centerCoordinates: null as { longitude: number; latitude: number } | null,
  /** Only while the wind is shown. */
  visibleBounds: null as { ne: Position; sw: Position } | null,
  /** Markers elsewhere aren't drawn. Null until the map has told where it is. */
  markerArea: null as MarkerArea | null,
  /** Layers of a region that is out of view are off, and so ask for no tiles. */
  regionsInView: { US: true, CA: false, INTL: false } as RegionsInView,
  hasLocationPermission: false,
  /** Where the user is, to some 100 m. */
  userLocationCoords: null as Coordinates | null,
  /** In miles, from the user to the point tapped last: "2.50", "N/A", or null without a position. */
  userToPointDistance: null as string | null,
  locationButtonMode: 'default' as 'default' | 'heading' | 'at-location',
  followZoomLevel: null as number | null,

  activeDownloads: {} as Record<string, ActiveDownload>,
  /** The tab of the app that was chosen last. */
  tabSelected: null as string | null,
});
