import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { useStore } from 'zustand';

import { createRecorder, type Recorder } from './createRecorder';
import type { TrackingSessionState } from './session';
import { PADDLING_PRESET, type TrackingConfig } from './trackingConfig';

const TrackingContext = createContext<Recorder | undefined>(undefined);

interface Props {
  config?: TrackingConfig;
  children: ReactNode;
}

/** The app's one recorder. It goes on with what was being recorded when the app ended. */
export const TrackingProvider = ({ config = PADDLING_PRESET, children }: Props) => {
  const [recorder] = useState(() => createRecorder(config));
  useEffect(() => recorder.open(), [recorder]);
  return <TrackingContext value={recorder}>{children}</TrackingContext>;
};

/** Never opened, so it stays idle: for a map that is shown without the app around it. */
let spare: Recorder | undefined;
const spareRecorder = () => (spare ??= createRecorder(PADDLING_PRESET));

/** The operations alone, which redraw nothing. */
export const useRecorder = () => useContext(TrackingContext) ?? spareRecorder();

/** One value of the recording. Its line and its statistics change every second. */
export const useTrackingSession = <Value,>(select: (session: TrackingSessionState) => Value) =>
  useStore(useRecorder().session, select);

export const useTracking = () => {
  const recorder = useRecorder();
  return { ...recorder, state: useStore(recorder.session) };
};
