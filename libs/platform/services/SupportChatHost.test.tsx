import { fireEvent, render, screen } from '@testing-library/react';
import { act } from 'react';

import { recordedCalls } from './recorder';
import { logOutOfSupportChat, openSupportChat } from './supportChat';
import { SupportChatHost } from './SupportChatHost';

test('a message is shown, recorded, and gone for the next user', async () => {
  render(<SupportChatHost />);
  expect(screen.queryByText('Chat with us')).toBeNull();

  await act(openSupportChat);
  fireEvent.click(screen.getByText('Send')); // nothing written yet
  fireEvent.change(screen.getByLabelText('Message'), { target: { value: ' The ramp is closed. ' } });
  fireEvent.click(screen.getByText('Send'));
  expect(screen.getByText('The ramp is closed.')).toBeTruthy();
  expect(recordedCalls('supportChat').map(({ call, args }) => [call, ...args])).toEqual([
    ['open'],
    ['message', 'The ramp is closed.'],
  ]);

  await act(logOutOfSupportChat);
  await act(openSupportChat);
  expect(screen.queryByText('The ramp is closed.')).toBeNull();
});
