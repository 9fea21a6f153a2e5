// @vitest-environment node
import { Collection, resetStore, type StoredRecord } from './store';

interface Note extends StoredRecord {
  title: string | null;
  body?: string;
}
const notes = new Collection<Note>('note', () => [{ uuid: 'old', owner: 'ann', title: 'Sample' }]);
const ann = { uuid: 'ann' };
const ben = { uuid: 'ben' };

test('a create that is sent again is the same write; what is left out stays and null clears', () => {
  notes.save(ann, { uuid: 'new', title: 'One', body: 'Text' });
  notes.save(ann, { uuid: 'new', title: null, body: undefined });
  expect(notes.of(ann)).toEqual([
    { uuid: 'old', owner: 'ann', title: 'Sample' },
    { uuid: 'new', owner: 'ann', title: null, body: 'Text' },
  ]);
  resetStore();
  expect(notes.all()).toHaveLength(1);
});

test('nobody sees, changes or takes over the record of another', () => {
  expect(notes.of(ben)).toEqual([]);
  for (const attempt of [
    () => notes.own(ben, 'old'),
    () => notes.save(ben, { uuid: 'old', title: 'Mine' }),
    () => notes.change(ben, 'old', { title: 'Mine' }),
    () => notes.remove(ben, 'old'),
  ])
    expect(attempt).toThrow('note not found');
  expect(notes.own(ann, 'old').title).toBe('Sample');
});
