/** Maps of one thing, and what they share with the large one. */
export { BasicMap, type PlacePicker } from './BasicMap';
export { EditButtonOverlay } from './EditButtonOverlay';
export { getNearestWaterBody } from './getNearestWaterBody';
export { MapShell } from './MapShell';
export { MeasuredLineLayer } from './MeasuredLineLayer';
export { PlaceField } from './PlaceField';
export { CatchMarker } from './pins/CatchMarker';
export { WaypointMarker } from './pins/WaypointMarker';
export { WaypointPin } from './pins/WaypointPin';
export { waypointSign, waypointTypes } from './pins/waypointSigns';
export { RouteThumbnail } from './RouteThumbnail';
export { SATELLITE_STYLE } from './satelliteStyle';
