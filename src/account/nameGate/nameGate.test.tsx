import { fireEvent, screen, waitFor } from '@testing-library/react';
import { connectBackend, newUserToken } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import { Text } from 'react-native';

import { useNameGate } from './useNameGate';

const post = vi.fn();
const Composer = () => {
  const { withName, nameGate } = useNameGate({ submitText: 'Continue to post' });
  return (
    <>
      <Text onPress={() => withName(post)}>Post</Text>
      {nameGate}
    </>
  );
};

const submit = (firstName: string, lastName: string) => {
  fireEvent.change(screen.getByRole('textbox', { name: 'First Name' }), { target: { value: firstName } });
  fireEvent.change(screen.getByRole('textbox', { name: 'Last Name' }), { target: { value: lastName } });
  fireEvent.click(screen.getByText('Continue to post'));
};

test('a user without a name is asked for it until it is saved, and then the action runs once', async () => {
  const backend = connectBackend();
  await renderScreens({ Composer }, { token: await newUserToken() });
  fireEvent.click(screen.getByText('Post'));

  submit('Ada', '  ');
  await screen.findByText('Both first and last name are required');
  expect(backend.sent('updateUserProfile')).toEqual([]);

  backend.setOnline(false);
  submit('Ada', 'Byron');
  await screen.findByText("You're offline. Try again when you have a connection.");
  backend.setOnline(true);

  const recover = backend.refuse('updateUserProfile');
  submit(' Ada', 'Byron ');
  await screen.findByText('Something went wrong. Please try again.');
  expect(post).not.toHaveBeenCalled();

  recover();
  // The names are saved, whatever the server answers next.
  backend.refuse('AppUser');
  // Typing draws the button anew at once: on a busy machine it could still count as disabled.
  submit('Ada', 'Byron');
  await waitFor(() => expect(post).toHaveBeenCalledOnce());
  expect(backend.sent('updateUserProfile').at(-1)).toMatchObject({ firstName: 'Ada', lastName: 'Byron' });
  expect(screen.queryByText("What's your name?")).toBeNull();
});
