export { WaypointDrawer } from './folding/WaypointDrawer';
export { WaypointDrawerFormTD } from './folding/WaypointDrawerFormTD';
export { WaypointHeader } from './folding/WaypointHeader';
export { WaypointFooter } from './form/WaypointFooter';
export { WaypointsListContainer } from './list/WaypointsListContainer';
export { waypointDrawers } from './waypointDrawers';
export { startWaypointCreateAtCenter, waypointsOnMap } from './waypointsOnMap';
