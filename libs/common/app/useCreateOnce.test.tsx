import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { renderHook } from '@testing-library/react';

import { useCreateOnce } from './useCreateOnce';

const DAY = 24 * 3_600_000;

/** A server that makes a second record of the same name without a word. */
const openForm = ({ reaches = true, older = [] as object[] } = {}) => {
  const records = older.map((each, id) => ({ __typename: 'Group', id, name: 'Eddy', createdOn: 0, ...each }));
  let isLost = true;
  const { result } = renderHook(
    () =>
      useCreateOnce({
        create: async (name: string) => {
          const made = { __typename: 'Group', id: 100 + records.length, name, createdOn: Date.now() };
          if (reaches || !isLost) records.push(made);
          if (isLost) throw new TypeError('Network request failed');
          return made;
        },
        find: async (wanted) => records.filter(({ name }) => name === wanted),
        change: async (found, name) => {
          Object.assign(found, { name });
          if (isLost) throw new TypeError('Network request failed');
          return found;
        },
      }),
    {
      wrapper: ({ children }) => (
        <ApolloProvider client={new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() })}>
          {children}
        </ApolloProvider>
      ),
    },
  );
  const press = async (name: string) => {
    await result.current(name).catch(() => undefined);
    return records.map((record) => record.name);
  };
  return { press, recover: () => (isLost = false) };
};

test.each([
  ['it has arrived', {}, 'Eddy', ['Eddy']],
  ['it has arrived, and the name was changed', {}, 'Eddy 2', ['Eddy 2']],
  ['it never arrived', { reaches: false }, 'Eddy', ['Eddy']],
  [
    'it never arrived, and an older record that the phone has never seen has its name',
    { reaches: false, older: [{ createdOn: Date.now() - DAY }] },
    'Eddy 2',
    ['Eddy', 'Eddy 2'],
  ],
])('after a try without an answer there is one new record: %s', async (_, server, name, expected) => {
  const { press, recover } = openForm(server);
  await press('Eddy');
  // A change may get lost as well.
  await press(name);
  recover();
  expect(await press(name)).toEqual(expected);
});
