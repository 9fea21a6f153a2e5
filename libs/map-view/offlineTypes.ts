import type { Position } from 'geojson';

export type PackState = 'inactive' | 'active' | 'complete' | 'unknown';

export type PackStatus = {
  name: string;
  state: PackState;
  /** 0 to 100 */
  percentage: number;
  completedResourceCount: number;
  requiredResourceCount: number;
  /** In bytes. */
  completedResourceSize: number;
};

export type PackOptions = {
  name: string;
  styleURL: string;
  /** Two opposite corners. */
  bounds: [Position, Position];
  tilesets?: string[];
  minZoom?: number;
  maxZoom?: number;
  metadata?: Record<string, unknown>;
};

export type OfflinePack = {
  name: string;
  /**
   * Longitude and latitude of the north-east corner, then of the south-west corner. For a pack of this run a phone
   * has the two as a GeoJSON text.
   */
  bounds: number[] | string;
  /** What `createPack` was given, and the pack's name. */
  metadata: Record<string, unknown>;
  status: () => Promise<PackStatus>;
  resume: () => Promise<void>;
  pause: () => Promise<void>;
};

export type ProgressListener = (pack: OfflinePack, status: PackStatus) => void;
export type ErrorListener = (pack: OfflinePack, error: { name: string; message: string }) => void;

export type OfflineManager = {
  createPack: (options: PackOptions, onProgress: ProgressListener, onError?: ErrorListener) => Promise<void>;
  getPacks: () => Promise<OfflinePack[]>;
  getPack: (name: string) => Promise<OfflinePack | undefined>;
  deletePack: (name: string) => Promise<void>;
  /** Deletes every pack. */
  resetDatabase: () => Promise<void>;
  subscribe: (name: string, onProgress: ProgressListener, onError?: ErrorListener) => Promise<void>;
  unsubscribe: (name: string) => void;
};
