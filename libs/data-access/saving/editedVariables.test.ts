import { UPDATE_SHOP_MUTATION } from '@libs/data-access/operations/shops';
import { UPDATE_JOURNAL_ENTRY } from '@libs/data-access/operations/trips';
import { UPDATE_HONEY_HOLE } from '@libs/data-access/operations/waypoints';
import { renderHook } from '@testing-library/react';

import { editedVariables, useEditedVariables } from './editedVariables';

test.each([
  ['what stayed', { title: 'Camp', tags: ['a'] }, { title: 'Camp', tags: ['a'] }, {}],
  ['what was never there', { notes: '', tags: [], color: undefined }, { notes: null }, {}],
  ['emptied fields', { notes: '', tags: [] }, { notes: 'Sandy', tags: ['a'] }, { notes: null, tags: [] }],
  [
    'changed fields',
    { title: 'New', isPublic: false },
    { title: 'Old', isPublic: true },
    { title: 'New', isPublic: false },
  ],
])('an edit sends only what its user changed: %s', (_, now, before, sent) => {
  expect(editedVariables(UPDATE_JOURNAL_ENTRY, { uuid: 'w1', ...now }, before)).toStrictEqual({
    uuid: 'w1',
    ...sent,
  });
  expect(
    editedVariables(UPDATE_SHOP_MUTATION, { input: { shopId: '1', ...now } }, { input: before }),
  ).toMatchObject({
    input: { shopId: '1', ...sent },
  });
});

test('a waypoint’s notes are emptied by an empty text: its server was never sent a null', () => {
  expect(editedVariables(UPDATE_HONEY_HOLE, { uuid: 'w1', notes: '' }, { notes: 'Sandy' }).notes).toBe('');
});

test('what an earlier try has changed goes out again, also where it was taken back', () => {
  const edited = renderHook(() => useEditedVariables(UPDATE_SHOP_MUTATION)).result.current;
  const opened = { input: { name: 'Eddy', bio: '', websiteUrl: '' } };
  const inputOf = (changes: object) => edited({ input: { ...opened.input, ...changes } }, opened).input;
  expect(inputOf({ name: 'Riffle', bio: 'Open' })).toEqual({ name: 'Riffle', bio: 'Open' });
  for (const _ of [1, 2]) expect(inputOf({})).toEqual({ name: 'Eddy', bio: null });
});
