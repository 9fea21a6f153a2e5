import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';

import { clearAllLocalStorageAndCache } from './client/clearAllLocalStorageAndCache';
import { record } from './client/journal';
import { setSignedInUser } from './client/session';
import { enteredByHand, setEnteredByHand } from './enteredByHand';
import { CreatePhotoDocument } from './operations/catches';

test('a catch that waits for its user to sign in again still gets its weather then', async () => {
  setSignedInUser('ada');
  record([{ id: '1', mutation: CreatePhotoDocument, variables: { uuid: 'waiting' }, context: {} }]);
  for (const uuid of ['waiting', 'sent']) setEnteredByHand(uuid, { isOutdated: true });
  await clearAllLocalStorageAndCache(
    new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() }),
  );
  expect(enteredByHand('waiting').isOutdated).toBe(true);
  expect(enteredByHand('sent').isOutdated).toBeUndefined();
});
