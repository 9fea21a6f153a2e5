import {
  geofenceRemovedMessage,
  geofenceSuccessMessage,
  hasGeofence,
  type Place,
  removeGeofence,
  setGeofence,
} from '@libs/common/location/geofences';
import { useGeofences } from '@libs/common/location/useGeofences';
import { ampli } from '@libs/data-access/ampli';
import { errorText } from '@libs/data-access/client/errorText';
import { TooManyGeofences } from '@libs/platform/location/backgroundLocation';
import type { MoreAction } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';
import { useTell } from '@libs/ui/toasts/useTell';

/** One of the three. A location is a dropped pin: it has no identity to find its alert by, so it only sets one. */
interface Watched {
  poi?: Place[0];
  location?: Place[1];
  waypoint?: Place[2];
}

/** For the "More" sheet of a place's drawer: has the user warned when they come near it, or no longer. */
export const useAlertAction = (
  { poi, location, waypoint }: Watched,
  /** Clears the view of the map, where the alert's circle appears. */
  lowerDrawer: () => void,
): MoreAction => {
  const tell = useTell();
  const place: Place = [poi, location, waypoint];
  const geofences = useGeofences();
  const hasAlert = !location && hasGeofence(place, geofences);
  const origin = poi ? 'poi' : waypoint ? 'waypoint' : 'location';
  const spoken = poi ? 'point' : origin;

  const clear = async () => {
    try {
      await removeGeofence(...place);
      tell.success(geofenceRemovedMessage, 5000);
    } catch {
      tell.problem('Failed to remove geofence, please try again.', 3000);
    }
  };

  const set = async () => {
    lowerDrawer();
    try {
      await setGeofence(...place);
      ampli.mapGeofenceAlertSaved({ alert_origin: origin });
      tell.success(geofenceSuccessMessage, 5000);
    } catch (error) {
      const message = errorText(error);
      ampli.mapGeofenceAlertError({ alert_error_response: message, alert_origin: origin });
      if (error instanceof TooManyGeofences)
        tell.problem("Your phone can't watch any more places. Clear another alert first.", 5000);
      // An alert has told about a missing permission already.
      else if (!message.includes('permission required'))
        tell.problem('Failed to create geofence, please try again.', 3000);
    }
  };

  return hasAlert
    ? {
        icon: 'bell-slash',
        title: 'Clear Alert',
        subtitle: 'Remove notification for this location',
        accessibilityLabel: `Remove alert for this ${spoken}`,
        variant: 'danger',
        onPress: () => void clear(),
      }
    : {
        icon: 'bell',
        title: 'Set Alert',
        subtitle: 'Get notified when near this location',
        accessibilityLabel: `Set alert for this ${spoken}`,
        onPress: () => void set(),
      };
};
