import type { Camera, MapView, UserLocation } from '@libs/map-view';
import { createObservable } from '@libs/platform/observable';
import type { ComponentRef, RefObject } from 'react';
import { makeMutable } from 'react-native-reanimated';

import type { MapPose } from './cameraMath';

const ref = <Value>(current: Value): RefObject<Value> => ({ current });

/** A layer of depth charts, which can be asked how deep the water is at a point of the screen. */
interface DepthLayer {
  queryDepth: (point: { x: number; y: number }) => Promise<number | null>;
}

/** Handles, and what changes too often or concerns too few to redraw anything. */
export const createMapRefs = () => ({
  cameraRef: ref<ComponentRef<typeof Camera> | null>(null),
  mapRef: ref<ComponentRef<typeof MapView> | null>(null),
  userLocationRef: ref<ComponentRef<typeof UserLocation> | null>(null),
  navionicsLayerRef: ref<DepthLayer | null>(null),

  /** How far below the top of the screen the drawer begins, on every frame that it moves. */
  drawerTopShared: makeMutable(Number.POSITIVE_INFINITY),

  /** Of the map that is in view. Without a size it fills the window. */
  poseRef: ref<Partial<MapPose>>({}),
  /** Whether the map stands still and has its tiles. */
  isDrawn: createObservable(true),
  /** In degrees, when the camera last came to rest. */
  headingRef: ref(0),
  compassVisibleRef: ref(false),
  /** In degrees, on every frame of a camera move. */
  mapHeadingShared: makeMutable(0),

  /** The user has chosen what the map shows: it no longer jumps to where they are by itself. */
  movedByUserRef: ref(false),

  /** While on, no drawer opens and a tap on the map does nothing. */
  suppressDrawerRef: ref(false),
  /** A drawer opened something on the map from inside itself: the next press or loss of focus keeps it. */
  keepDrawerOpenRef: ref(false),
  /** A drawer comes back after another screen, unless this says that the page which opens next ends it. */
  suppressDrawerReopenRef: ref(false),
});

export type MapRefs = ReturnType<typeof createMapRefs>;
