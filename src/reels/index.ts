/** A fly reel with the user's river on it: its design on the map, and the list of orders. State and tables are in `model`. */
export { GlobalAnimationProvider } from './flow/GlobalAnimationProvider';
export { ReelSubmissionSuccessScreen } from './flow/ReelSubmissionSuccessScreen';
export { VudeReelsProvider } from './flow/VudeReelsProvider';
export { VudeReelSubmissionsList } from './list/VudeReelSubmissionsList';
export { HydrologyRiversLayerV2Existing } from './map/HydrologyRiversLayerV2Existing';
export { reelOnMap } from './map/reelOnMap';
export { useReelMap } from './map/useReelMap';
