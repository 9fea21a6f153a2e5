export { tideDrawers, TideStationDrawer } from './TideStationDrawer';
export { useTideStationDrawerData } from './useTideStationDrawerData';
export { useTideStationIds } from './useTideStationIds';
