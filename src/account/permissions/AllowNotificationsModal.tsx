import { ampli } from '@libs/data-access/ampli';
import { PermissionsTdAllowNotificationsBgImg } from '@libs/ui/assets/ImageAssets';
import { useEffect } from 'react';

import { useModals } from '@/account/model/ModalsContext';
import { promptBrazeRequestDeniedEvent } from '@/account/model/pushPrompts';

import { PermissionModal } from './PermissionModal';

interface Props {
  /** Asks for the permission. */
  onNext: () => void;
  onClose?: () => void;
  /** Shows it although no screen has raised it. */
  overrideVisible?: boolean;
}

/** Shows whenever a screen raises it, so have no two of them mounted. */
export const AllowNotificationsModal = ({ onNext, onClose, overrideVisible = false }: Props) => {
  const { showNotificationsModal, setShowNotificationsModal } = useModals();
  const isVisible = showNotificationsModal || overrideVisible;
  useEffect(() => {
    if (isVisible) ampli.prePromptNotificationsViewed();
  }, [isVisible]);

  return (
    <PermissionModal
      BackgroundImg={PermissionsTdAllowNotificationsBgImg}
      title="Allow Notifications"
      description="Enable push notifications to receive location-based alerts, subscriber exclusive messaging, and more"
      ctaString="Tap “Allow” in the following prompt to receive notifications"
      visible={isVisible}
      onNext={() => {
        ampli.prePromptNotificationsAllow();
        onNext();
        setShowNotificationsModal(false);
      }}
      onDismiss={() => ampli.prePromptNotificationsDismissed()}
      onMaybeLater={() => ampli.prePromptNotificationsMaybeLater()}
      onClose={() => {
        void promptBrazeRequestDeniedEvent();
        setShowNotificationsModal(false);
        onClose?.();
      }}
    />
  );
};
