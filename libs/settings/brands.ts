/** What differs between the two brands, apart from colours and pictures. */
const brands = {
  tandrel: {
    name: 'Tandrel',
    short: 'TD',
    /** The id in both app stores. */
    appId: 'com.example.tandrel',
    splashColour: '#1946ba',
    theme: 'Tandrel',
    supportEmail: 'support@tandrel.example',
    /** What a new waypoint is until the user says otherwise. */
    waypointType: 'default',
    /** What the tab "Journal" keeps. */
    journal: 'trips',
    /** Links that begin with these lead into the app too, as that of a shared catch does. */
    otherSchemes: [],
    /** Whether the map offers overlays of hatching insects. */
    hasHatches: false,
  },
  quillmere: {
    name: 'Quillmere',
    short: 'QM',
    appId: 'com.example.quillmere',
    splashColour: '#004c47',
    theme: 'Quillmere',
    supportEmail: 'support@quillmere.example',
    waypointType: 'fishing spot',
    journal: 'catches',
    otherSchemes: ['quillmereapp'],
    hasHatches: true,
  },
} as const;

type BrandId = keyof typeof brands;
export const brandOf = (id: BrandId) => ({ id, ...brands[id] });
