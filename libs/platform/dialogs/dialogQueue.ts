import { create } from 'zustand';

export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** The index of the pressed button, or -1 when the user backed out. */
export type Answer = Promise<number>;

interface DialogContent {
  kind: 'alert' | 'sheet';
  title?: string;
  message?: string;
  buttons: DialogButton[];
  /** The user may back out by a tap outside, by Escape or by the back key. */
  cancelable: boolean;
  onDismiss?: () => void;
}

export interface Dialog extends DialogContent {
  id: number;
  close: (index: number) => void;
}

/** Calls what belongs to the answer and returns it. */
export const pressButton = (buttons: DialogButton[], index: number, onDismiss?: () => void) => {
  const button = buttons[index];
  if (button) button.onPress?.();
  else onDismiss?.();
  return button ? index : -1;
};

let lastId = 0;

/** The dialogs that `DialogHost` draws, one after the other. */
export const useDialogs = create<{ queue: Dialog[] }>()(() => ({ queue: [] }));

export const drawDialog = (content: DialogContent): Answer =>
  new Promise((resolve) => {
    const id = ++lastId;
    const close = (index: number) => {
      const { queue } = useDialogs.getState();
      if (!queue.some((dialog) => dialog.id === id)) return; // a second tap while it closes
      useDialogs.setState({ queue: queue.filter((dialog) => dialog.id !== id) });
      resolve(pressButton(content.buttons, index, content.onDismiss));
    };
    useDialogs.setState(({ queue }) => ({ queue: [...queue, { ...content, id, close }] }));
  });
