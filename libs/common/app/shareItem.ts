import { errorText } from '@libs/data-access/client/errorText';
import { getFeatureFlag } from '@libs/data-access/experiments/experiment';
import { fetchPicture } from '@libs/platform/sharing/fetchPicture';
import { share } from '@libs/platform/sharing/share';
import { cacheDirectory } from '@libs/platform/storage/files';
import { settings } from '@libs/settings';
import type { ShareEntity } from '@libs/ui/sheets/ShareEntityContext';

type Shared = Pick<ShareEntity, 'deeplinkPath' | 'type' | 'title' | 'coordinates'> & {
  /** Of the map picture. */
  zoom?: number;
};

type ShareResult = { success: true } | { success: false; error: string };

/** What the user closing the sheet counts as. */
export const USER_CANCELLED = 'User cancelled share';

const linkTo = (path: string) =>
  getFeatureFlag('kochava-smart-links', false)
    ? `${settings.services.attribution.smartLink}?deeplink=${path}`
    : `${settings.scheme}://${path}`;

/** Longer than that, and the button seems dead. */
const PICTURE_LIMIT_MS = 3000;

/** From above, with a marker. Nothing when there is none to be had soon: the link is what counts. */
const fetchMapPicture = async (position: string, zoom: number) => {
  const place = `pin-l+ff0000(${position})/${position},${zoom}/600x400`;
  const address = `${settings.mapApi}/styles/v1/mapbox/satellite-v9/static/${place}`;
  const file = `${cacheDirectory}/map-image.jpg`;
  const isThere = await fetchPicture(`${address}?access_token=${settings.mapToken}`, file, PICTURE_LIMIT_MS);
  return isThere ? file : undefined;
};

/** Opens the share sheet with a link that opens the same record in the app. Never throws. */
export const shareItem = async ({
  deeplinkPath,
  type,
  title,
  coordinates,
  zoom = 14,
}: Shared): Promise<ShareResult> => {
  try {
    const [longitude, latitude] = coordinates ?? [];
    if (coordinates && !(Number.isFinite(longitude) && Number.isFinite(latitude)))
      throw new Error('Invalid coordinates');
    const name = title ? `: ${title}` : '';
    const isShared = await share({
      message: `Check out this ${type} with ${settings.brand.name}${name}\n\n${linkTo(deeplinkPath)}`,
      picture: coordinates && (await fetchMapPicture(`${longitude},${latitude}`, zoom)),
    });
    return isShared ? { success: true } : { success: false, error: USER_CANCELLED };
  } catch (error) {
    console.error('Error sharing content:', error);
    return { success: false, error: errorText(error) };
  }
};
