import { showAlert } from '@libs/platform/dialogs/dialogs';
import { captureException } from '@libs/platform/services/crashReports';
import { create } from 'zustand';

import type { Recorder } from '@/routes/tracking/createRecorder';

interface State {
  /** Of the start screen. */
  visible: boolean;
  /** The trip that the user records this route for. */
  pendingJournalUuid?: string;
  /** While the overlay is on a map. */
  recorder?: Recorder;
}

export const useTrackingOverlayState = create<State>(() => ({ visible: false }));

/** Offers to start a recording. */
export const onTrackRoute = (pendingJournalUuid?: string) =>
  useTrackingOverlayState.setState({ visible: true, pendingJournalUuid });

export const onDismissOverlays = () =>
  useTrackingOverlayState.setState({ visible: false, pendingJournalUuid: undefined });

/** Whether the way is free. Any web page can open this link, so a recording goes only when the user says so. */
export const onStopTrackingForQuickAction = async () => {
  const { recorder } = useTrackingOverlayState.getState();
  try {
    if (recorder && recorder.session.getState().state !== 'IDLE' && !(await recorder.discardRoute()))
      return false;
  } catch (error) {
    captureException(error);
    void showAlert('Something went wrong', 'Please try again.');
  }
  onDismissOverlays();
  return true;
};
