import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ClassPicker } from './ClassPicker';

test('"Done" takes the class under the marker while the wheel turns, and a pressed one at once', () => {
  vi.useFakeTimers(); // so that the wheel never rests
  onTestFinished(() => void vi.useRealTimers());
  const done = vi.fn<(rating: string | null) => void>();
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  render(
    <SafeAreaProvider initialMetrics={{ insets, frame: { x: 0, y: 0, width: 390, height: 844 } }}>
      <ClassPicker value={null} onClose={() => undefined} onDone={done} />
    </SafeAreaProvider>,
  );
  const wheel = screen.getByText('Class I').closest('button')!.parentElement!.parentElement!;
  const turnTo = (top: number) => {
    vi.advanceTimersByTime(50);
    wheel.scrollTop = top;
    fireEvent.scroll(wheel);
  };
  const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
  fireEvent.touchStart(wheel, { changedTouches: [{ identifier: 1, target: wheel }] });
  turnTo(130);
  press('Confirm class rating');
  press('Class V');
  turnTo(200);
  press('Confirm class rating');
  expect(done.mock.calls).toEqual([['II'], ['V']]);
});
