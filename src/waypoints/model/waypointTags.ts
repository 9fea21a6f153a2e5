export const playSpotTypeTags = ['Wave', 'Hole', 'Wave Train', 'Eddyline', 'Freestyle Drop', 'Splat'];
export const boatRampDetailsTags = ['Improved', 'Unimproved', 'ADA Accessible', 'Hand Launch', 'Slide'];
export const parkingSpacesTags = ['No Parking', '1-5', '5-20', '20+'];
export const campsiteTypeTags = ['Primitive', 'Developed'];
export const numberOfCampsitesTags = ['1-5', '5-20', '20+'];
export const campsiteDetailsTags = ['Fee Req.', 'Reservation Req.', 'Pet Friendly', 'Seasonally Closed'];
export const campsiteAmenitiesTags = ['Fires Allowed', 'Bathrooms', 'RV Hookup'];
export const walkAccessDetailsTags = ['ADA Accessible'];
export const scoutVantagePointTags = ['River Left', 'River Right'];
export const visualGageVantagePointTags = ['River Left', 'River Center', 'River Right'];
export const hazardTypeTags = ['Strainer/Debris', 'Low-Head Dam', 'New Rapid/Hole', 'New Sieve', 'Other'];
export const rapidWaterFeatureTags = [
  'Strainer',
  'Sieve',
  'Dangerous Hydraulic',
  'Undercut Rock',
  'Debris',
  'Cave',
  'Boulder Garden',
  'Pool Drop',
  'Slide',
  'Wave Train',
  'Waterfall',
];
export const portageFeatureTags = [
  'Steep',
  'Overgrown',
  'Established Trail',
  'No Trail',
  'Mandatory Portage',
];
