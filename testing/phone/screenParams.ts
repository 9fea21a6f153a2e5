/** What a screen is opened with, by its name, if it can't do without. The sample data is in local-backend/graphql/data. */
export const screenParams: Record<string, object> = {
  ImageCarousel: { images: [{ uri: 'https://pictures.example/1.jpg' }], selected: 0 },
};

/** Links that open what is no screen: the map's drawers, each with a text that it shows. */
export const drawerLinks = {
  'tandrel://waterbody/1': 'Madison River',
  'tandrel://poi/2': 'Eagle Bend Boat Ramp',
};
