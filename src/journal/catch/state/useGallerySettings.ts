import { ampli } from '@libs/data-access/ampli';
import { forgetOnSignOut } from '@libs/data-access/storage/forget';
import { PHOTO_FILTER_SETTINGS, PHOTO_SORT_BY_SETTINGS } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { useEffect, useMemo, useState } from 'react';

import type { Catch } from '@/journal/model/catches';
import { filterImages, withoutGroups } from '@/journal/model/catchGroups';

interface Settings {
  filterFields: string[];
  sortBy: string;
}

const none: Settings = { filterFields: [], sortBy: '' };

const readSettings = (): Settings => {
  try {
    const fields: unknown = JSON.parse(Storage.getItem(PHOTO_FILTER_SETTINGS) ?? '[]');
    const sortBy: unknown = JSON.parse(Storage.getItem(PHOTO_SORT_BY_SETTINGS) ?? '""');
    return {
      filterFields: Array.isArray(fields) ? fields : [],
      sortBy: typeof sortBy === 'string' ? sortBy : '',
    };
  } catch {
    return none;
  }
};

/** The journal's own stored filter and grouping, with a draft of them that counts its result ahead. */
export const useGallerySettings = (all: readonly Catch[]) => {
  const [applied, setApplied] = useState(readSettings);
  const [draft, setDraft] = useState(applied);
  useEffect(
    () =>
      forgetOnSignOut(() => {
        setApplied(none);
        setDraft(none);
      }),
    [],
  );

  return useMemo(() => {
    const apply = (settings: Settings) => {
      Storage.setItem(PHOTO_FILTER_SETTINGS, JSON.stringify(settings.filterFields));
      Storage.setItem(PHOTO_SORT_BY_SETTINGS, JSON.stringify(settings.sortBy));
      setApplied(settings);
      setDraft(settings);
    };
    const images = filterImages(all, applied.sortBy, applied.filterFields);
    return {
      ...applied,
      /** In groups while there is a sort key. */
      images,
      /** The same without groups: what screens draw. */
      catches: withoutGroups(images),
      listIsFiltered: applied.filterFields.length > 0,
      tmpFilterFields: draft.filterFields,
      tmpSortBy: draft.sortBy,
      resultCount: filterImages(all, '', draft.filterFields).length,
      setTmpFilterFields: (filterFields: string[]) => setDraft((now) => ({ ...now, filterFields })),
      setTmpSortBy: (sortBy: string) => setDraft((now) => ({ ...now, sortBy })),
      applyFilters: () => apply(draft),
      cancelFilterChanges: () => setDraft(applied),
      resetFilters: () => apply(none),
      trackJournalFilterDefined: (fields = applied.filterFields) =>
        void ampli.journalFilterDefined({ filter: fields.filter((field) => field === 'favorites') }),
    };
  }, [all, applied, draft]);
};
