/** The type of the places that a shop can stand at. */
export const SHOP_POI_TYPE_ID = 11;
