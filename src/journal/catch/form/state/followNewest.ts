import { isUnsent } from '@libs/data-access/client/journal';
import { PhotoByUuidDocument } from '@libs/data-access/operations/catches';

import type { EntryServices, EntryState } from './createEntryStore';
import { setFields } from './JournalFormProvider';
import { startingValues } from './startingValues';

const textOf = (value: unknown) => JSON.stringify(value ?? '');

/** The form of a saved catch gets what other phones have entered since, except where its user has changed it here. */
export const followNewest = async (
  { client, form }: EntryServices,
  set: (state: Partial<EntryState>) => void,
  get: () => EntryState,
) => {
  const { uuid } = get().entry ?? {};
  // No other phone knows a catch that the server doesn't have.
  if (!uuid || isUnsent(uuid)) return;
  const { data } = await client.query({
    query: PhotoByUuidDocument,
    variables: { uuid },
    fetchPolicy: 'network-only',
  });
  if (!data?.photoByUuid) return;
  const [opened, now, newest] = [get().opened, form.getValues(), startingValues(data.photoByUuid)];
  set({ opened: newest });
  const names = Object.keys(newest) as (keyof typeof newest)[];
  const untouched = names.filter((name) => textOf(now[name]) === textOf(opened[name]));
  setFields(form, Object.fromEntries(untouched.map((name) => [name, newest[name]])));
};
