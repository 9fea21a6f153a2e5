/** What the paths on the brand's web host that open the app begin with. Android leaves all others to the browser. */
export const appPaths = [
  // Screens
  'map',
  'explore',
  'myWaters',
  'journal',
  'journal-start',
  'saved',
  'settings',
  'chatbot',
  // Things
  'waypoint',
  'poi',
  'waterbody',
  'flowsite',
  'curated-route',
  'route',
  'mywater',
  'group',
  'event',
];
