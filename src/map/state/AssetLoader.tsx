import { Images } from '@libs/map-view';

import { qmIconImages, tdIconImages } from './iconImages';

/** Gives a map the icons that its layers name; the first child of every map view. */
export const TdAssetLoader = () => <Images images={tdIconImages} />;
export const QmAssetLoader = () => <Images images={qmIconImages} />;

export const AssetLoader = TdAssetLoader;
