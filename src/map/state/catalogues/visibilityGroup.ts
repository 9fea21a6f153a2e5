import type { Picture } from '@libs/ui/assets/picture';
import type { ReactNode } from 'react';

interface Row {
  label: string;
  /** For analytics; an overlay's is also the name that switches it. */
  name: string;
  image: Picture;
}

/** A switch for one kind of points. */
export interface VisibilityOption extends Row {
  poiId: number;
}

/** A switch for one overlay. */
export interface OverlayOption extends Omit<Row, 'label'> {
  label: ReactNode;
  /** Newer screens say this. */
  labelV2?: string;
  description?: string;
}

/** Switches under one heading. */
export interface VisibilityGroup<Option = VisibilityOption> {
  name: string;
  label: string;
  /** Newer screens head the group with this. */
  labelV2?: string;
  visibilities: Option[];
}

/** Which kinds are shown. A kind that isn't here is off. */
export type Visibilities<Kind extends string | number = string> = Partial<Record<Kind, boolean>>;
