import { type PropsWithChildren, useMemo, useState } from 'react';

import { ModalsContext } from './model/ModalsContext';

export const ModalsProvider = ({ children }: PropsWithChildren) => {
  const [showNotificationsModal, setShowNotificationsModal] = useState(false);
  const [showTrackingModal, setShowTrackingModal] = useState(false);
  const [showGillmarkInfoModal, setShowGillmarkInfoModal] = useState(false);
  const [showFishMeasuringToolBetaModal, setShowFishMeasuringToolBetaModal] = useState(false);
  const [showForecastInfoModal, setShowForecastInfoModal] = useState(false);
  const modals = useMemo(
    () => ({
      showNotificationsModal,
      setShowNotificationsModal,
      showTrackingModal,
      setShowTrackingModal,
      showGillmarkInfoModal,
      setShowGillmarkInfoModal,
      showFishMeasuringToolBetaModal,
      setShowFishMeasuringToolBetaModal,
      showForecastInfoModal,
      setShowForecastInfoModal,
    }),
    [
      showNotificationsModal,
      showTrackingModal,
      showGillmarkInfoModal,
      showFishMeasuringToolBetaModal,
      showForecastInfoModal,
    ],
  );
  return <ModalsContext value={modals}>{children}</ModalsContext>;
};
