import { RenderHtml } from '@libs/ui/display/RenderHtml';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { connectBackend } from '@testing/backend';
import { openScreen, renderScreens } from '@testing/renderScreens';
import { Text } from 'react-native';

import { RootBoundary } from './RootBoundary';

let isBroken = true;
const Flaky = () => {
  if (isBroken) throw new Error('broken');
  return <Text>Mended</Text>;
};
beforeEach(() => void (isBroken = true));

test('a screen that throws says so and leads back; markup that chokes the renderer shows its words', async () => {
  connectBackend();
  await renderScreens({ Home: () => <RenderHtml html='<p class="constructor">A quiet reach</p>' />, Flaky });
  act(() => openScreen('Flaky'));
  fireEvent.click(await screen.findByText('Go back'));
  expect(screen.queryByText('Something went wrong')).toBeNull();
  expect(screen.getByText('A quiet reach')).toBeTruthy();
});

test('a throw above every provider can be tried again', () => {
  render(
    <RootBoundary>
      <Flaky />
    </RootBoundary>,
  );
  isBroken = false;
  fireEvent.click(screen.getByText('Try again'));
  expect(screen.getByText('Mended')).toBeTruthy();
});
