import { journalEntries } from '../data/journal';
import { routes } from '../data/routes';
import { sampleUser } from '../data/users';

const { uuid } = journalEntries.of(sampleUser())[0]!;
const route = routes.of(sampleUser())[0]!.uuid;

export const examples = {
  JOURNAL_ENTRY_QUERY: { uuid },
  GET_PUBLIC_JOURNAL_ENTRY: { uuid: journalEntries.all().find(({ isPublic }) => isPublic)!.uuid },
  CREATE_JOURNAL_ENTRY: {
    uuid: 'new',
    title: 'First trip',
    startTime: '2024-06-01',
    activityType: 'LAKE',
    tags: [],
    routeUuids: [route],
  },
  UPDATE_JOURNAL_ENTRY: { uuid, closestWaterbodyId: null, routeUuids: [] },
  DELETE_JOURNAL_ENTRY: { uuid },
  DELETE_JOURNAL_ENTRIES: { uuids: [uuid] },
  ADD_IMAGE_TO_JOURNAL_ENTRY: { journalEntryUuid: uuid, uuid: 'new', uri: 'https://media.example/1' },
};
