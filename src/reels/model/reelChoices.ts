import { capitalize } from '@libs/common/format/texts';

type ValueOf<Table> = Table[keyof Table];

export const VudeReelsFlowStepKey = {
  INTRO: 'intro',
  CHOOSE_LOCATION: 'choose-location',
  POSITION_REEL: 'position-reel',
  CHOOSE_STYLE: 'choose-style',
  REVIEW: 'review',
} as const;
export type VudeReelsFlowStepKey = ValueOf<typeof VudeReelsFlowStepKey>;

export const vudeReelsFlowSteps = [
  { index: 1, label: 'Choose a location', key: VudeReelsFlowStepKey.CHOOSE_LOCATION },
  { index: 2, label: 'Position your reel', key: VudeReelsFlowStepKey.POSITION_REEL },
  { index: 3, label: 'Choose your style', key: VudeReelsFlowStepKey.CHOOSE_STYLE },
  { index: 4, label: "You've Designed a Reel Like No Other!", key: VudeReelsFlowStepKey.REVIEW },
] as const;

export const totalSteps = vudeReelsFlowSteps.filter(({ key }) => key !== 'review').length;

/** In these steps the map is the reel's face, and nothing else. */
export const showsReelOnMap = (step?: VudeReelsFlowStepKey | null) =>
  step === 'position-reel' || step === 'choose-style';

/** The colour of the reel. */
export const ReelMapStyle = { LIGHT: 'light', DARK: 'dark', PELLICK: 'pellick gray' } as const;
export type ReelMapStyle = ValueOf<typeof ReelMapStyle>;

export const ReelPortStyle = { PORTED: 'ported', SOLID: 'solid' } as const;
export type ReelPortStyle = ValueOf<typeof ReelPortStyle>;

const optionsOf = <Value extends string>(table: Record<string, Value>) =>
  Object.values(table).map((value) => ({ label: capitalize(value), value }));

export const mapStyleOptions = optionsOf(ReelMapStyle);
export const portStyleOptions = optionsOf(ReelPortStyle);

const teal = { name: 'Teal', value: '#3e909a' };
export const defaultRiverLineColor = teal.value;

export const riverLineColorChoices = [
  { name: 'Black', value: '#0c0c0c' },
  { name: 'Deep Blue', value: '#2e3f80' },
  { name: 'Deep Green', value: '#375429' },
  { name: 'Blue III', value: '#212fcf' },
  { name: 'Bronze', value: '#8d4a26' },
  { name: 'Dark Brown', value: '#593e30' },
  { name: 'Dark Olive', value: '#65681b' },
  { name: 'Olive', value: '#6d8629' },
  { name: 'Orange', value: '#c6631c' },
  { name: 'Platinum', value: '#e0e0e0' },
  { name: 'Pink', value: '#bd1e9e' },
  { name: 'Purple', value: '#5900f2' },
  { name: 'Red', value: '#c52816' },
  { name: 'Slate', value: '#565454' },
  teal,
];

export const lineColorName = (color?: string | null) =>
  (riverLineColorChoices.find(({ value }) => value === color) ?? teal).name;

export const ReelsZoomLevel = { TIGHT: 'tight', MEDIUM: 'med', WIDE: 'wide' } as const;
export type ReelsZoomLevel = ValueOf<typeof ReelsZoomLevel>;

/** How much ground the reel spans. */
export const zoomToMiles: Record<ReelsZoomLevel, number> = { tight: 6, med: 10, wide: 15 };
