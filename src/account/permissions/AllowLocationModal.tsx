import { settings } from '@libs/settings';
import { PermissionsTdAllowLocationBgImg } from '@libs/ui/assets/ImageAssets';

import { PermissionModal } from './PermissionModal';

const { name } = settings.brand;

interface Props {
  visible?: boolean;
  /** Asks for the permission. */
  onNext: () => void;
  onClose?: () => void;
}

export const AllowLocationModal = (props: Props) => (
  <PermissionModal
    {...props}
    BackgroundImg={PermissionsTdAllowLocationBgImg}
    title="Allow Location"
    description={`${name} uses your location to show your position on the map and find nearby water bodies. ${name} also collects location data to enable route tracking and geofence alerts, even when the app is closed or not in use.`}
    ctaString={'On the next screen, tap "While using the app" to continue.'}
    nextTitle="Continue"
  />
);
