import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { Pager } from './Pager';
import { Zoomable } from './Zoomable';

test('two fingers side by side enlarge a photo and turn no page', async () => {
  vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 300, 600));
  const photo = (name: string) => (
    <Zoomable>
      <Text>{name}</Text>
    </Zoomable>
  );
  render(<Pager items={['first', 'second']} width={300} renderPage={photo} />);
  await act(async () => {}); // the gestures are attached a moment later
  const first = screen.getByText('first');
  const at = (pointerId: number, clientX: number) => ({
    pointerId,
    clientX,
    clientY: 300,
    pointerType: 'touch',
  });
  fireEvent.pointerDown(first, at(1, 200));
  fireEvent.pointerDown(first, at(2, 250));
  for (let step = 1; step <= 10; step += 1) {
    fireEvent.pointerMove(first, at(1, 200 - 15 * step));
    fireEvent.pointerMove(first, at(2, 250 - 5 * step));
  }
  await vi.waitFor(() => expect(first.parentElement!.getAttribute('style')).toMatch(/scale\(1\.\d/));
  expect(screen.getByTestId('pager').firstElementChild!.getAttribute('style')).toContain('translateX(0px)');
});
