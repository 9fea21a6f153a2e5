/*
 * Holds the catalogue of places that can stand by the water, and the orders in which they are
 * dealt out. Each list repeats types by reference, so a type that comes up more often along a
 * river is simply written more often. placePlaces steps through a list by remainder and keeps one
 * turn per list, not per river, so the next river goes on where the last one stopped. Moving an
 * entry therefore changes the places on the waters that follow.
 */
import type { WaterCounts } from '../types';

/**
 * The name steers code as well: placePlaces gives a class to 'Rapids' alone, and names such as
 * 'Bridge' or 'Dam' keep a place in the water instead of beside it.
 */
export interface PlaceType {
  /**
   * Not unique: the gear shop and the fly shop both have 11. It also shifts which landmark a place
   * is named after.
   */
  id: number;
  /** As the map's tiles write it. */
  name: string;
  /** What such a place is called after a landmark. */
  called: string;
  /**
   * The counter that goes up by one on the river or lake when such a place is put there; without
   * it nothing is counted.
   */
  count?: keyof WaterCounts;
  /** Has a telephone and a page. */
  isBusiness?: boolean;
  description: string;
}

/**
 * The extras are spread last, so they would win over the four fixed values.
 */
const type = (
  id: number,
  name: string,
  called: string,
  description: string,
  more: Partial<PlaceType> = {},
): PlaceType => ({ id, name, called, description, ...more });

const access = type(3, 'Access Point', 'Access', 'Gravel bar with room to launch rafts and kayaks.', {
  count: 'access',
});
const ramp = type(2, 'Boat Ramp', 'Boat Ramp', 'Concrete ramp, fit for trailers at normal flows.', {
  count: 'boat_ramp',
});
const camp = type(7, 'Camp Site', 'Campground', 'Sites by the water, first come, first served.', {
  count: 'campsite',
});
const rapids = type(15, 'Rapids', 'Rapids', 'Scout from the left bank before the first run of the year.');
const bridge = type(6, 'Bridge', 'Bridge', 'Keep to the middle span; wood gathers at the piers.');
const parking = type(4, 'Parking', 'Parking', 'Gravel lot for about ten cars.', { count: 'amenities' });
const restroom = type(1, 'Restroom', 'Restrooms', 'Vault toilet, open all year.', { count: 'amenities' });
const hazard = type(12, 'Hazard', 'Logjam', 'Trees across the channel. Portage on the right.');
const gearShop = type(11, 'Gear Shop', 'Outfitters', 'Rafts, kayaks and paddles to buy or to hire.', {
  count: 'retail',
  isBusiness: true,
});
const flyShop = type(11, 'Fly Shop', 'Fly Shop', 'Flies, licences and what the fish took yesterday.', {
  count: 'retail',
  isBusiness: true,
});
const lodge = type(5, 'Fishing Lodge', 'Lodge', 'Cabins on the river, guides on request.', {
  count: 'lodging',
  isBusiness: true,
});
const hotel = type(10, 'Hotel', 'Inn', 'Rooms with a place to dry waders.', {
  count: 'lodging',
  isBusiness: true,
});
const dam = type(8, 'Dam', 'Diversion Dam', 'Low dam with a strong backwash. Take out well above it.');
const waterfall = type(17, 'Waterfall', 'Falls', 'Not to be run. The trail goes round on the left.');
const pier = type(14, 'Accessibility', 'Accessible Pier', 'Level path and a pier with low rails.', {
  count: 'amenities',
});
const restoration = type(
  16,
  'Conservation Site',
  'Restoration Site',
  'New willows: please stay off the bank.',
);
const picnic = type(9, 'Miscellaneous', 'Picnic Area', 'Tables in the shade of the cottonwoods.');

/** In the order in which they follow each other along the rivers, over and over. */
export const alongRivers = [
  [access, ramp, camp, bridge, access, parking, rapids, ramp, access, restroom, rapids, camp, flyShop],
  [access, hazard, ramp, lodge, rapids, camp, restoration, access, waterfall, gearShop, rapids, pier],
  [ramp, dam, access, picnic, hotel, rapids, access],
].flat();

/**
 * placePlaces compares against this very array to let places stand on cells under water, so a copy
 * of it would not do.
 */
export const aroundLakes = [ramp, camp, access, parking, picnic];

export const abroad = [access, rapids, ramp, camp, bridge, hazard, waterfall];
