import type { OfflinePack } from '@libs/map-view';

/** What is known of an offline map, without its handles: it can be a screen's parameter. */
export type SavedPack = Pick<OfflinePack, 'name' | 'bounds'> & {
  metadata: { name?: string; style?: string; zoomLevel?: number; center?: number[] };
};

/** A pack is named by the user, or after its style; what follows a "_" only tells it from others. */
export const titleOfPack = (name: string) => name.split('_')[0] || 'Offline Map';
