import type { ReelMapStyle } from './reelChoices';

const dark = { rim: '#1B2023', edge: '#6B757B' };

/** The colours of a reel: the face that the rivers are cut into, its rim, and the lines between them. */
export const reelMetals: Record<ReelMapStyle, { face: string; rim: string; edge: string }> = {
  light: { face: '#EEF1F2', rim: '#C9D0D5', edge: '#7F8A92' },
  dark: { face: '#262C30', ...dark },
  'pellick gray': { face: '#62686C', ...dark },
};
