import { skipToken, useQuery } from '@apollo/client/react';
import { GET_BODY_OF_WATER_IMAGES } from '@libs/data-access/operations/waters';

import { numericId } from '@/community/model/values';

/** The address of a water's first picture. */
export const useWaterPicture = (water: { id?: number | string | null; uuid?: string | null }) => {
  const number = numericId(water.id);
  const variables = { id: number ? String(number) : undefined, uuid: water.uuid || undefined };
  const { data } = useQuery(
    GET_BODY_OF_WATER_IMAGES,
    variables.id || variables.uuid ? { variables } : skipToken,
  );
  return data?.bodyOfWater?.imagesV2?.find((image) => image?.uri)?.uri;
};
