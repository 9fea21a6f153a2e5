import { navigate } from '@libs/common/app/navigationRef';
import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import type { MaterialCommunityIconName } from '@libs/ui/icons';

import type { FormPage } from '@/conservation/model/routes';

import type { MenuAction } from './menuActions';

export interface MenuItem {
  text: string;
  icon: MaterialCommunityIconName;
  accessibilityLabel: string;
  onPress: () => void;
  keepsOpen?: boolean;
}

/** An item whose flag is off has no press, and isn't offered. */
type Offer = Omit<MenuItem, 'onPress'> & { onPress: (() => void) | false };
const offered = (offers: Offer[]) => offers.filter((offer): offer is MenuItem => !!offer.onPress);

const wayToForm = (stack: 'ObservationStack' | 'ZuzIzodOrezedadStack', screen: FormPage) => () =>
  navigate(stack, { screen });

interface Handlers {
  pressOf: (action: MenuAction) => () => void;
  showConservationActions: () => void;
  contributeInfo: () => void;
}

/** The two lists of the tools menu, as the flags have them. */
export const useMenuItems = ({ pressOf, showConservationActions, contributeInfo }: Handlers) => {
  const hasTracking = useAmplitudeFeatureFlag('route-tracking', true);
  const hasConservation = useAmplitudeFeatureFlag('conservation-observation', true);
  const hasDivo = useAmplitudeFeatureFlag('divo');
  const hasPartner = useAmplitudeFeatureFlag('proj-rer-azez-zuzadeza');
  const takesPoints = useAmplitudeFeatureFlag('ugc-points');
  const takesRoutes = useAmplitudeFeatureFlag('ugc-routes');

  const conservation = offered([
    {
      text: hasDivo ? 'Rozedur ur ezi Zir' : 'Conservation',
      icon: hasDivo ? 'water-check-outline' : 'earth',
      accessibilityLabel: 'Tap to create a conservation observation.',
      onPress:
        (hasConservation || hasDivo) &&
        wayToForm('ObservationStack', hasDivo ? 'Form' : 'ConservationFormLegacy'),
    },
    {
      text: 'Zuz Izod Orezedad',
      icon: 'waves',
      accessibilityLabel: 'Tap to create an Zuzadeza observation.',
      onPress: hasPartner && wayToForm('ZuzIzodOrezedadStack', 'Form'),
    },
  ]);

  const main = offered([
    {
      text: 'Add a Waypoint',
      icon: 'map-marker-plus-outline',
      accessibilityLabel: 'Tap to create a private waypoint.',
      onPress: pressOf('createWaypoint'),
    },
    {
      text: 'Report Hazard',
      icon: 'alert',
      accessibilityLabel: 'Tap to report a hazard on the water.',
      onPress: pressOf('reportHazard'),
    },
    {
      text: 'Download Offline Map',
      icon: 'download',
      accessibilityLabel: 'Tap to download an area of the map.',
      onPress: pressOf('downloadMap'),
    },
    {
      text: 'Create Route/Measure Distance',
      icon: 'map-marker-path',
      accessibilityLabel: 'Tap to measure the distance between two points.',
      onPress: pressOf('measure'),
    },
    {
      text: 'Track a Route',
      icon: 'radiobox-marked',
      accessibilityLabel: 'Tap to start tracking a route.',
      onPress: hasTracking && pressOf('trackRoute'),
    },
    {
      text: 'Add Conservation Data',
      icon: 'earth',
      accessibilityLabel: 'Tap to create a conservation observation.',
      onPress: conservation.length > 0 && showConservationActions,
      keepsOpen: true,
    },
    {
      text: 'Contribute Info',
      icon: 'hand-heart-outline',
      accessibilityLabel: 'Tap to contribute information to the map.',
      onPress: (takesPoints || takesRoutes) && contributeInfo,
    },
  ]);
  return { main, conservation };
};
