export { DEFAULT_CAMERA_COORDINATES } from '@/map/state/cameraDefaults';
export { Map } from './Map';
export { SavedMap } from './SavedMap';
