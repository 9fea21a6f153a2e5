import { createContext, useContext } from 'react';

/** Dialogs above everything, which any screen can raise. */
interface Modals {
  showNotificationsModal: boolean;
  setShowNotificationsModal: (isShown: boolean) => void;
  showTrackingModal: boolean;
  setShowTrackingModal: (isShown: boolean) => void;
  showGillmarkInfoModal: boolean;
  setShowGillmarkInfoModal: (isShown: boolean) => void;
  showFishMeasuringToolBetaModal: boolean;
  setShowFishMeasuringToolBetaModal: (isShown: boolean) => void;
  showForecastInfoModal: boolean;
  setShowForecastInfoModal: (isShown: boolean) => void;
}

export const ModalsContext = createContext<Modals | undefined>(undefined);

export const useModals = () => {
  const modals = useContext(ModalsContext);
  if (!modals) throw new Error('useModals must be used within ModalsProvider');
  return modals;
};
