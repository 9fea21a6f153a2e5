import type { Picture } from '@libs/ui/assets/picture';
import type { Drawing } from '@libs/ui/buttons/imageButtons/Svg';
import type { Feature, LineString, Point } from 'geojson';

export type { Waypoint } from '@/waypoints/model/waypoint';

/** A point of a route that is being measured. */
export interface RoutePoint {
  point: Feature<Point>;
  /** The way from the point before; the first point has none. */
  line?: Feature<LineString>;
  /** In miles. */
  distanceFromPrev?: number;
}

/** A way by car to a place, as the directions service answers it. */
export interface DirectionsRoute {
  geometry: LineString;
  /** In metres. */
  distance: number;
  /** In seconds. */
  duration: number;
}

export interface ActiveDownload {
  /** A whole number up to 100. */
  progress: number;
  /** The offline pack's name. */
  name: string;
}

/** Something outside the map, such as a link, still loads what it will open there. */
export interface MapTargetPending {
  /** Who waits: "deep-link-water". */
  reason: string;
  /** Shown if it takes long. */
  toastMessage: string;
  flowSiteId?: string;
}

/** One of the weather overlays; its name is the weather service's field, "windParticles" or "wildfires". */
export interface WeatherVisibility {
  name: string;
  label: string;
  /** Of its tiles; 1 without it. */
  opacity?: number;
  image?: Picture;
  /** For its row, where there is no picture. */
  icon?: Drawing;
  /** One line. */
  description?: string;
  descriptionFullTd?: string;
  /** In the fishing brand's words, which no page shows. */
  descriptionFullQm?: string;
  legendImage?: Picture;

  /** The legend over the map, in imperial units. Without colours there is none. */
  colors?: [string, string, ...string[]];
  units?: string;
  low?: number;
  high?: number;
  /** Its values, in place of five from low to high. */
  scale?: (string | number)[];
  subtitle?: string;
  prefix?: string;
  suffix?: string;
}
