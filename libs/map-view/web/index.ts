export { Camera } from './camera/Camera';
export { UserTrackingMode } from './camera/UserTrackingMode';
export { MarkerView } from './markers/MarkerView';
export { UserLocation } from './markers/UserLocation';
export { offlineManager } from './offline/offlineManager';
export { configureMap } from './settings';
export { Images } from './style/Images';
export { CircleLayer, FillLayer, LineLayer, RasterLayer, SkyLayer, SymbolLayer } from './style/layers';
export { ShapeSource } from './style/ShapeSource';
export { RasterDemSource, RasterSource, VectorSource } from './style/tileSources';
export { Terrain } from './style/Terrain';
export { MapView } from './view/MapView';

/** The browser's renderer sends no usage data. */
export const setTelemetryEnabled = (_enabled: boolean) => undefined;
