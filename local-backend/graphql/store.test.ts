// @vitest-environment node
import { Collection, resetStore, type StoredRecord } from './store';

interface Note extends StoredRecord {
  title: string | null;
  body?: string;
  stars: number;
}
const notes = new Collection<Note>('note', () => [{ uuid: 'old', owner: 'ann', title: 'Sample', stars: 1 }]);
const ann = { uuid: 'ann' };
const ben = { uuid: 'ben' };

test('a create that is sent again is the same write; what is left out stays and null clears', () => {
  notes.save(ann, { uuid: 'new', title: 'One', body: 'Text' }, { stars: 0 });
  notes.change(ann, 'new', { stars: 5 });
  notes.save(ann, { uuid: 'new', title: null, body: undefined }, { stars: 0 });
  expect(notes.of(ann)).toEqual([
    { uuid: 'old', owner: 'ann', title: 'Sample', stars: 1 },
    { uuid: 'new', owner: 'ann', title: null, body: 'Text', stars: 5 },
  ]);
  resetStore();
  expect(notes.all()).toHaveLength(1);
});

test('nobody sees, changes or takes over the record of another', () => {
  expect(notes.of(ben)).toEqual([]);
  for (const attempt of [
    () => notes.own(ben, 'old'),
    () => notes.save(ben, { uuid: 'old', title: 'Mine' }, { stars: 0 }),
    () => notes.change(ben, 'old', { title: 'Mine' }),
    () => notes.remove(ben, 'old'),
  ])
    expect(attempt).toThrow('note not found');
  expect(notes.own(ann, 'old').title).toBe('Sample');
});

test('what was removed stays so, even if its create is sent again; several go at once', () => {
  resetStore();
  notes.save(ann, { uuid: 'new', title: 'One' }, { stars: 0 });
  expect(notes.removeAll(ben, ['new', 'old', 'unknown'])).toEqual([]);
  expect(notes.removeAll(ann, ['new', 'unknown'])).toEqual(['new']);
  notes.save(ann, { uuid: 'new', title: 'One' }, { stars: 0 });
  expect(notes.of(ann)).toHaveLength(1);
  expect(notes.remove(ann, 'new').title).toBe('One');
});

test('a shared record becomes a copy of its own, once', () => {
  const copy = notes.copy(ben, 'old', () => ({ stars: 0 }));
  expect(copy).toMatchObject({ owner: 'ben', title: 'Sample', stars: 0 });
  expect(notes.copy(ben, 'old', () => ({}))).toBe(copy);
  expect(notes.of(ben)).toEqual([copy]);
});
