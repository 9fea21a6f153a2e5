import { act, fireEvent, render, screen } from '@testing-library/react';

import { cropPhoto, useCrop } from '../photos/cropPhoto';
import { preparePhotos } from '../photos/PreparingPhotos';
import { DialogHost } from './DialogHost';
import { showActionSheet, showAlert } from './dialogs';

vi.mock('../photos/resizePhoto', () => ({ resizePhoto: () => new Promise(() => {}) }));

const pressEscape = () => fireEvent.keyUp(document, { key: 'Escape' });

test('alerts queue, and answer by promise and by their buttons', async () => {
  render(<DialogHost />);
  const onPress = vi.fn();
  const onDismiss = vi.fn();
  let answers!: Promise<number>[];
  act(() => {
    answers = [
      showAlert('Delete?', 'For good.', [
        { text: 'No', style: 'cancel' },
        { text: 'Yes', onPress },
      ]),
      showAlert('Saved', undefined, undefined, { cancelable: true, onDismiss }),
    ];
  });

  expect(screen.getByRole('alertdialog').getAttribute('aria-label')).toBe('Delete?');
  pressEscape(); // not cancelable
  fireEvent.click(screen.getByText('Yes'));
  expect(await answers[0]).toBe(1);
  expect(onPress).toHaveBeenCalledOnce();

  expect(screen.getByRole('alertdialog').getAttribute('aria-label')).toBe('Saved');
  pressEscape();
  expect(await answers[1]).toBe(-1);
  expect(onDismiss).toHaveBeenCalledOnce();
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('backing out of an action sheet presses its cancel button', async () => {
  render(<DialogHost />);
  const onPress = vi.fn();
  let answer!: Promise<number>;
  act(() => {
    answer = showActionSheet([{ text: 'Drop Waypoint' }, { text: 'Cancel', style: 'cancel', onPress }]);
  });
  pressEscape();
  expect(await answer).toBe(1);
  expect(onPress).toHaveBeenCalledOnce();
});

test('the app waits for picked photos, but not for one that has failed', async () => {
  render(<DialogHost />);
  let fail!: (reason: Error) => void;
  let prepared!: Promise<void>;
  act(() => {
    prepared = preparePhotos(new Promise<void>((_, reject) => (fail = reject)));
  });
  // Only a modal window keeps the back key from the form.
  expect(screen.getByRole('dialog').contains(screen.getByLabelText('Loading photos'))).toBe(true);
  await act(async () => {
    fail(new Error('No picture.'));
    await expect(prepared).rejects.toThrow('No picture.');
  });
  expect(screen.queryByLabelText('Loading photos')).toBeNull();
});

test('the app waits for a photo that was cropped', async () => {
  render(<DialogHost />);
  const file = { uri: 'file:///me.jpg', name: 'me.jpg', type: 'image/jpeg', width: 800, height: 600 };
  const photo = { ...file, place: null, takenAt: null };
  act(() => void cropPhoto(photo, { width: 400, height: 400 }));
  act(() => useCrop.getState().crop!.close({ originX: 0, originY: 0, width: 600, height: 600 }));
  expect(await screen.findByLabelText('Loading photos')).toBeTruthy();
});
