import { parseJson } from '@libs/platform/storage/parseJson';

/** What a hazard's waypoint says besides its place. Any of it may be missing. */
export interface HazardData {
  /** The first is what kind of hazard it is. */
  type?: string[];
  description?: string;
  waterBodyId?: string;
  waterBodyName?: string;
  waterBodyUuid?: string;
  /** ISO dates, like the other times. */
  reportedAt?: string;
  lastConfirmedAt?: string;
  /** With the report itself. */
  confirmCount?: number;
  cleared?: boolean;
  clearedAt?: string;
  clearedByName?: string;
  danger_level?: string;
  difficulty?: string;
}

/** Takes JSON text or an object; whatever can't be read says nothing. */
export const parseHazardData = (data: unknown): HazardData => {
  const read = parseJson(data);
  return typeof read === 'object' && read ? read : {};
};
