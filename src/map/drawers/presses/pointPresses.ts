import { toText } from '@libs/common/format/texts';
import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { JournalEntry } from '@libs/common/records/JournalEntry';
import type { PointOfInterest } from '@libs/common/records/PointOfInterest';
import { hapticImpact } from '@libs/platform/device/haptics';
import type { Feature, Point } from 'geojson';

import type { PressSteps } from '@/map/state/pressSteps';
import { type Waypoint, waypointToGeoJSON } from '@/waypoints/model/waypoint';

import type { PressHost } from './PressHost';

/** Taps on what the map shows as an icon. */
export const createPointPresses = ({ map, options }: PressHost, steps: PressSteps) => ({
  onPointPress: (poi: PointOfInterest, feature: Feature<Point>) => {
    if (steps.isIgnored()) return;
    const { currentTutorialStep, nextStep, hideToast } = options();
    const state = map.getState();
    hapticImpact();
    if (currentTutorialStep === 'TAP_POI') nextStep?.();
    else hideToast();
    steps.noteDistance(feature);
    if (state.measuring) state.setSelectedPointFeature(feature);
    if (steps.giveToWork(feature)) return;
    const openedFrom = steps.takeOrigin();
    if (!openedFrom) state.resetDrawers(false);
    void state.flyToPoint(feature.geometry.coordinates);
    state.setSelectedPoint(poi);
    state.setSelectedPointFeature(feature);
    state.setActiveDrawer({ type: 'poi-v2', poi, feature, openedFrom });
  },

  onMyPlacePress: (waypoint: Waypoint) => {
    if (steps.isIgnored()) return;
    const feature = waypointToGeoJSON(waypoint);
    if (!feature) return;
    const state = map.getState();
    hapticImpact();
    steps.noteDistance(feature);
    if (steps.givePointToWork(feature)) {
      state.setSelectedPointFeature(null);
      state.setSelectedPoint(null);
      return;
    }
    state.resetDrawers(false);
    void state.flyToPoint(feature.geometry.coordinates);
    state.setSelectedPointFeature(feature);
    if (waypoint.type) state.setSelectedWaypointIcon(waypoint.type);
    if (waypoint.color) state.setWaypointColorSelected(waypoint.color);
    steps.logMapQuery({ id: waypoint.uuid, name: waypoint.title, type: 'waypoint' });
    state.setActiveDrawer({ type: 'waypoint-view', waypoint });
  },

  onLoggedCatchPress: (journalEntry: JournalEntry, tapped: Feature<Point>) => {
    if (steps.isIgnored()) return;
    const { geometry, properties } = JournalEntry.toGeoJSON(journalEntry);
    const coordinates = areValidCoordinates(geometry.coordinates)
      ? geometry.coordinates
      : tapped.geometry.coordinates;
    const feature: Feature<Point> = { type: 'Feature', geometry: { ...geometry, coordinates }, properties };
    const state = map.getState();
    hapticImpact();
    steps.noteDistance(tapped);
    if (steps.givePointToWork(feature)) {
      state.setSelectedPointFeature(null);
      state.setSelectedPoint(null);
      return;
    }
    state.resetDrawers(false);
    void state.flyToPoint(coordinates);
    state.setSelectedPointFeature(feature);
    state.setActiveDrawer({ type: 'journal-entry', journalEntry });
    steps.logMapQuery({ id: journalEntry.id, name: 'logged catch', type: 'logged_catch' });
  },

  /** The layer counts the tap. */
  onFlowSitePress: (tapped: Feature<Point>) => {
    if (steps.isIgnored()) return;
    const flowSite = {
      ...tapped,
      properties: { ...tapped.properties, name: toText(tapped.properties?.name) },
    };
    const state = map.getState();
    hapticImpact();
    // The toast that asks the user to pick a gauge stays.
    if (state.isZoomFilteringOn) options().hideToast();
    steps.noteDistance(flowSite);
    if (steps.givePointToWork(flowSite)) return;
    const openedFrom = steps.takeOrigin();
    if (openedFrom) {
      state.setMeasuredLine(null);
      state.setSelectedPoint(null);
    } else state.resetDrawers(false);
    void state.flyToPoint(flowSite.geometry.coordinates);
    state.setActiveDrawer({ type: 'flow-site', flowSite, openedFrom });
    state.setSelectedPointFeature(flowSite);
  },

  onTideStationPress: (tapped: Feature<Point>) => {
    if (steps.isIgnored()) return;
    const id: unknown = tapped.properties?.id ?? tapped.id;
    const feature: Feature<Point> = {
      ...tapped,
      properties: {
        ...tapped.properties,
        name: toText(tapped.properties?.name),
        __isTideStation: true,
        pointOfInterestTypeName: 'Tide Station',
        id,
      },
    };
    const state = map.getState();
    hapticImpact();
    options().hideToast();
    if (steps.givePointToWork(feature)) return;
    state.resetDrawers(false);
    void state.flyToPoint(feature.geometry.coordinates);
    state.setActiveDrawer({ type: 'tide-station', feature, stationId: String(id ?? '') });
    state.setSelectedPointFeature(feature);
    steps.logMapQuery({ id, name: feature.properties?.name, type: 'tide_station' });
  },
});
