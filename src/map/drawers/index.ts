/** What the map's screen mounts. */
export { useMapPressHandlers } from './presses/useMapPressHandlers';
export { DrawerOrchestrator } from './resolution/DrawerOrchestrator';
