interface PlaceType {
  id: number;
  /** As the tiles and the backend write it. */
  name: string;
  /** How a place of this type is called after its water: "Madison Boat Ramp". */
  suffix: string;
  count?: 'boat_ramp' | 'access' | 'campsite' | 'retail' | 'lodging' | 'amenities';
}

export const placeTypes: PlaceType[] = [
  { id: 3, name: 'Access Point', suffix: 'Access', count: 'access' },
  { id: 2, name: 'Boat Ramp', suffix: 'Boat Ramp', count: 'boat_ramp' },
  { id: 7, name: 'Camp Site', suffix: 'Campground', count: 'campsite' },
  { id: 15, name: 'Rapids', suffix: 'Rapids' },
  { id: 6, name: 'Bridge', suffix: 'Bridge' },
  { id: 4, name: 'Parking', suffix: 'Parking', count: 'amenities' },
  { id: 1, name: 'Restroom', suffix: 'Restrooms', count: 'amenities' },
  { id: 12, name: 'Hazard', suffix: 'Logjam' },
  { id: 11, name: 'Gear Shop', suffix: 'Outfitters', count: 'retail' },
  { id: 8, name: 'Dam', suffix: 'Dam' },
  { id: 5, name: 'Fishing Lodge', suffix: 'Lodge', count: 'lodging' },
  { id: 17, name: 'Waterfall', suffix: 'Falls' },
  { id: 14, name: 'Accessibility', suffix: 'Accessible Pier', count: 'amenities' },
  { id: 16, name: 'Conservation Site', suffix: 'Restoration Site' },
  { id: 11, name: 'Fly Shop', suffix: 'Fly Shop', count: 'retail' },
  { id: 10, name: 'Hotel', suffix: 'Hotel', count: 'lodging' },
  { id: 9, name: 'Miscellaneous', suffix: 'Picnic Area' },
];
