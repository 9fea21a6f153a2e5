import { parseJson } from '@libs/platform/storage/parseJson';
import type { Feature } from 'geojson';

import { asText } from '@/map/drawers/features/readFeature';

interface ListingData {
  listing?: Record<string, unknown> | null;
  packages?: ({ link?: unknown } | null)[] | null;
}

/** Land that can be booked. Whatever can't be read is empty. */
export const readListing = (feature: Feature) => {
  const data = parseJson(feature.properties?.data) as ListingData | null | undefined;
  const { objectID, title, imageUrls, description, acreage } = data?.listing ?? {};
  return {
    id: asText(objectID),
    title: asText(title),
    pictures: Array.isArray(imageUrls) ? imageUrls.map(asText).filter(Boolean) : [],
    /** Its brackets may arrive as their fullwidth twins. */
    html: asText(description).replaceAll('\uFF1C', '<').replaceAll('\uFF1E', '>'),
    acreage: asText(acreage || ''),
    bookingPage: asText(data?.packages?.[0]?.link),
  };
};
