import { settings } from '@libs/settings';
import { PermissionsTdAllowTrackingBgImg } from '@libs/ui/assets/ImageAssets';

import { useModals } from '@/account/model/ModalsContext';

import { PermissionModal } from './PermissionModal';

interface Props {
  visible?: boolean;
  /** Asks for the permission. */
  onNext: () => void;
}

/** No screen shows it: iOS asks by itself, through `trackingConsent`. */
export const AllowTrackingModal = ({ visible, onNext }: Props) => {
  const { setShowTrackingModal } = useModals();
  return (
    <PermissionModal
      BackgroundImg={PermissionsTdAllowTrackingBgImg}
      title="Allow Tracking"
      description={`Allowing activity tracking helps ${settings.brand.name} improve the features and usability of the app.`}
      ctaString="Tap “Allow” in the following prompt to allow tracking across other apps"
      nextTitle="Next"
      visible={visible}
      onNext={() => {
        onNext();
        setShowTrackingModal(false);
      }}
    />
  );
};
