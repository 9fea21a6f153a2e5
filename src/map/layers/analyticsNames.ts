import { type PoiVisibilities, poiVisibilityGroups } from '@/map/state/catalogues/pointVisibilities';
import { ugcVisibilityGroups, type UgcVisibilities } from '@/map/state/catalogues/userContentVisibilities';
import type { VisibilityGroup } from '@/map/state/catalogues/visibilityGroup';

/** What analytics call the base map. */
export const getMapStyleAmpliFilter = (mapStyle?: { name?: string } | null) =>
  mapStyle?.name?.toLowerCase() || undefined;

const shownNames = (groups: VisibilityGroup[], visibilities: PoiVisibilities) => {
  const rows = groups.flatMap((group) => group.visibilities);
  return Object.entries(visibilities)
    .filter(([, isShown]) => isShown === true)
    .map(([id]) => rows.find(({ poiId }) => poiId === Number(id))?.name);
};

/** What they call the kinds of places that are shown; nothing for a kind without a switch. */
export const getMapPoisAmpliFilter = (visibilities: PoiVisibilities) =>
  shownNames(poiVisibilityGroups, visibilities);
export const getMapUgcAmpliFilter = (visibilities: UgcVisibilities) =>
  shownNames(ugcVisibilityGroups, visibilities);
