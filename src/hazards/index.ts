export { hazardDrawers } from './hazardDrawers';
export { HazardsListScreenContainer } from './list/HazardsListScreenContainer';
export { HazardLayer, ReportedHazardMarker } from './map/HazardLayer';
export { hazardsOnMap, reportHazardAtCenter } from './map/hazardsOnMap';
