import { useApolloClient } from '@apollo/client/react';
import { GET_USER_PROFILE } from '@libs/data-access/operations/profiles';
import { screen } from '@testing-library/react';
import { ask, connectBackend, sampleUser } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import { print } from 'graphql';
import { useState } from 'react';
import { Text } from 'react-native';

import { useProfileOf } from './useAuthor';

const Name = () => <Text>{useProfileOf(sampleUser().id)?.firstName}</Text>;

test("an author's new name shows, though the phone knows the old one, and is asked for once", async () => {
  const backend = connectBackend();
  const variables = { id: Number(sampleUser().id) };
  const userProfile: object = await ask(print(GET_USER_PROFILE), variables, sampleUser());
  const NameAfterStart = () => {
    const { cache } = useApolloClient();
    useState(() => {
      const old = { ...userProfile, firstName: 'Oldname' };
      cache.writeQuery({ query: GET_USER_PROFILE, variables, data: { userProfile: old } as never });
    });
    return <Name />;
  };
  await renderScreens({ NameAfterStart });
  await screen.findByText(sampleUser().firstName!);
  expect(backend.sent('UserProfile')).toHaveLength(1);
});
