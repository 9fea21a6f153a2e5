/** The colours that make one map style different from another. */
export interface Look {
  land: string;
  wood: string;
  grass: string;
  scrub: string;
  crop: string;
  snow: string;
  park: string;
  water: string;
  shore: string;
  river: string;
  building: string;
  border: string;
  /** Shaded relief: its depth from 0 to 1 and the colours of both sides of a ridge. */
  relief: { depth: number; shadow: string; light: string };
  /** Contour lines; without them the map stays plain. */
  contour?: string;
  road: { path: string; edge: string; minor: string; major: string; motorway: string };
  text: { place: string; halo: string; water: string; park: string; road: string };
  /** Aerial pictures in place of land cover and relief. */
  satellite?: boolean;
}

const outdoors: Look = {
  land: '#f3efe2',
  wood: '#bcd3a0',
  grass: '#dce5bf',
  scrub: '#e0e0bd',
  crop: '#eee8c6',
  snow: '#ffffff',
  park: '#a9cf8e',
  water: '#8fcbe6',
  shore: '#5aa6cb',
  river: '#6cb8db',
  building: '#ddd3c3',
  border: '#9a8a9c',
  relief: { depth: 0.55, shadow: '#41533f', light: '#fffdf0' },
  contour: '#b08850',
  road: { path: '#a0795a', edge: '#c9b48e', minor: '#ffffff', major: '#fff3c4', motorway: '#f7c776' },
  text: { place: '#33403a', halo: '#fffdf5', water: '#2c7397', park: '#4b7a38', road: '#6b6152' },
};

const streets: Look = {
  ...outdoors,
  land: '#f4f2ee',
  wood: '#d5e6c8',
  grass: '#e6efd9',
  scrub: '#ebeedd',
  crop: '#f2eedb',
  park: '#c5e3b4',
  water: '#a5d5ee',
  shore: '#86c1e0',
  river: '#8ecbe8',
  relief: { depth: 0.2, shadow: '#7d8a80', light: '#ffffff' },
  contour: undefined,
  road: { path: '#c2b7a6', edge: '#d3cdc2', minor: '#ffffff', major: '#ffe9a3', motorway: '#ffc56b' },
  text: { place: '#2f3640', halo: '#ffffff', water: '#3f86ab', park: '#5d8a4d', road: '#70757c' },
};

const light: Look = {
  ...streets,
  land: '#f5f6f6',
  wood: '#edf0ee',
  grass: '#f0f2f1',
  scrub: '#f1f2f2',
  crop: '#f2f3f2',
  park: '#e6ece8',
  water: '#cfd9de',
  shore: '#bccad1',
  river: '#c3d0d7',
  building: '#e6e8e9',
  relief: { depth: 0.12, shadow: '#8b959b', light: '#ffffff' },
  road: { path: '#dadfe2', edge: '#dfe3e5', minor: '#ffffff', major: '#ffffff', motorway: '#ffffff' },
  text: { place: '#55626a', halo: '#ffffff', water: '#7f949f', park: '#7e8f85', road: '#8b979d' },
};

const night: Look = {
  land: '#141d2b',
  wood: '#14302f',
  grass: '#18293a',
  scrub: '#1a2737',
  crop: '#1c2a39',
  snow: '#33455e',
  park: '#17383a',
  water: '#0b4668',
  shore: '#1f7199',
  river: '#16628a',
  building: '#223147',
  border: '#6f7f9c',
  relief: { depth: 0.5, shadow: '#04080f', light: '#3d5674' },
  road: { path: '#3c4d66', edge: '#0e1622', minor: '#33435b', major: '#4b5f7e', motorway: '#8a6f3f' },
  text: { place: '#dbe5f2', halo: '#0d1520', water: '#74b9dd', park: '#6fae8f', road: '#9fb0c8' },
};

const dark: Look = {
  ...night,
  land: '#1d1f22',
  wood: '#22262a',
  grass: '#212427',
  scrub: '#222528',
  crop: '#23262a',
  park: '#242b2b',
  water: '#0f1113',
  shore: '#34393f',
  river: '#0c0e10',
  building: '#2a2d31',
  relief: { depth: 0.3, shadow: '#08090a', light: '#43484e' },
  road: { path: '#35393e', edge: '#151719', minor: '#34383d', major: '#43484e', motorway: '#53595f' },
  text: { place: '#c3c8ce', halo: '#131517', water: '#7e8b96', park: '#7d8b84', road: '#8d949c' },
};

const satellite: Look = {
  ...night,
  land: '#2c3a26',
  water: '#17405a',
  shore: '#3b7d97',
  river: '#3f87a3',
  border: '#f2e9c9',
  road: { path: '#e9dcc0', edge: '#3b3a33', minor: '#d8d4c8', major: '#f0e3b4', motorway: '#ffc873' },
  text: { place: '#ffffff', halo: '#16201a', water: '#b9e6f8', park: '#cdeab2', road: '#fff6e0' },
  satellite: true,
};

/** Paper-toned, like the app's own topographic map, which uses it for offline areas. */
const paper: Look = {
  ...outdoors,
  land: '#e8e4dc',
  wood: '#cfd8bd',
  grass: '#dcdfc9',
  scrub: '#dedccb',
  crop: '#e4dfc9',
  park: '#c5d4a8',
  water: '#b8dce8',
  shore: '#0391e3',
  river: '#a0d0e0',
  relief: { depth: 0.7, shadow: '#2a3a2a', light: '#ffffff' },
  contour: '#b37f33',
};

const race: Look = {
  ...satellite,
  river: '#2fb5d6',
  shore: '#7fe3f5',
  text: { ...satellite.text, place: '#d9ff7a' },
};

/** The look of a published style; nothing for a name that was never published. */
export const lookOf = (account: string, id: string): Look | undefined => {
  if (account !== 'mapbox') return /race|green/i.test(id) ? race : paper;
  const name = id.replace(/-v\d+$/, '');
  return {
    outdoors,
    streets,
    light,
    dark,
    'navigation-night': night,
    satellite,
    'satellite-streets': satellite,
  }[name];
};
