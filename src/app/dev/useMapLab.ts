import { create } from 'zustand';

import type { MapLabStyle } from './mapLabStyles';

/** What can be switched on and off in the lab, and how it starts. */
const switches = {
  Map: true,
  Rivers: true,
  Lakes: true,
  Points: true,
  Marker: true,
  Labels: true,
  Raster: false,
  Terrain: false,
  Clusters: false,
  Refused: false,
  'My location': false,
  Follow: false,
};
type MapLabSwitch = keyof typeof switches;
export const mapLabSwitches = Object.keys(switches) as MapLabSwitch[];

type MapLabState = {
  on: typeof switches;
  style: MapLabStyle;
  /** Counts up to change the address of the raster layer's tiles. */
  hour: number;
  /** What the last press hit. */
  pressed: string;
  toggle: (name: MapLabSwitch) => void;
  choose: (style: MapLabStyle) => void;
  nextHour: () => void;
  report: (receiver: string, name?: unknown) => void;
};

export const useMapLab = create<MapLabState>()((set) => ({
  on: switches,
  style: 'Outdoors',
  hour: 0,
  pressed: '',
  toggle: (name) => set(({ on }) => ({ on: { ...on, [name]: !on[name] } })),
  choose: (style) => set({ style }),
  nextHour: () => set(({ hour }) => ({ hour: hour + 1 })),
  report: (receiver, name = '') => set({ pressed: `${receiver} ${String(name)}`.trim() }),
}));
