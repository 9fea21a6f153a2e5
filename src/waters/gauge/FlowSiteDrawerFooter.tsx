import { requestReview } from '@libs/common/app/requestReview';
import { ampli } from '@libs/data-access/ampli';
import { FontAwesome } from '@libs/ui/icons';
import { DrawerFooter, type DrawerFooterAction, DrawerFooterActions } from '@libs/ui/sheets/DrawerKit';
import { type ReactNode, useEffect } from 'react';

import { FocusedTooltip, TutorialTooltip } from '@/account';
import { useTutorialTooltips } from '@/account/model/TutorialTooltipContext';
import type { DrawerFooterProps } from '@/map/state/drawerTable';
import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';
import { measureAction, streetViewAction } from '@/map/state/placeActions';
import { useStreetView } from '@/map/state/useStreetView';
import { findStation } from '@/myWaters/model/items';
import { useFollowing } from '@/myWaters/model/useFollowing';
import { getNearestWaterBody } from '@/smallMaps';

import { editFollowedStation, useFollowStation } from './useFollowStation';

const coachMark = (isVisible: boolean) => (button: ReactNode) => (
  <FocusedTooltip
    isVisible={isVisible}
    delay={500}
    allowChildInteraction
    content={
      <TutorialTooltip
        title="Add to My Waters"
        helperText="Add this station to your waters to track conditions and get alerts."
        hideNextButton
      />
    }
  >
    {button}
  </FocusedTooltip>
);

/** Follow a gauge, look around at it, and measure from it. */
export const FlowSiteDrawerFooter = ({
  drawer: { flowSite },
  services,
  sheet,
}: DrawerFooterProps<'flow-site'>) => {
  const map = useMapStore();
  const layers = useMapLayersStore();
  const id = String(flowSite.properties?.id ?? '');
  const hasStreetView = useStreetView(id, services);
  const { data, isBusy, oneAtATime, isStillShown, promptIfFirst } = useFollowing();
  const followStation = useFollowStation();

  const { currentStep, nextStep } = useTutorialTooltips();
  const isInTour = currentStep === 'MYWATERS_ADD_STATION';
  useEffect(() => {
    if (currentStep === 'MYWATERS_SELECT_STATION') nextStep();
  }, [currentStep, nextStep]);

  const editMyWaters = () => {
    if (isInTour) nextStep();
    editFollowedStation(id);
  };
  const updateMyWaters = async () => {
    if (isInTour) nextStep();
    layers.getState().cancelAddMyWaterState();
    ampli.myWatersAdded({
      flow_station_id: id,
      flow_station_name: flowSite.properties?.name,
      app_location: 'FLOW_SITE_HEADER',
      ...(isInTour && { in_tutorial: true }),
    });
    const [longitude = 0, latitude = 0] = flowSite.geometry.coordinates;
    const river = await getNearestWaterBody(latitude, longitude);
    if (!(await followStation(id, river === 'unknown' ? undefined : river))) return;
    if (!isStillShown()) return;
    promptIfFirst();
    requestReview('addedSecondMyWater');
    editFollowedStation(id);
  };

  const actions: DrawerFooterAction[] = [
    findStation(data, id)
      ? {
          label: 'Edit',
          accessibilityLabel: 'Edit My Waters',
          icon: (icon) => <FontAwesome {...icon} name="pencil" />,
          onPress: editMyWaters,
        }
      : {
          label: 'My Waters',
          accessibilityLabel: 'Add to My Waters',
          icon: (icon) => <FontAwesome {...icon} name="circle-plus" />,
          onPress: () => void oneAtATime(updateMyWaters),
          loading: isBusy,
          wrap: coachMark(isInTour),
        },
  ];
  if (hasStreetView)
    actions.push(
      streetViewAction(() => {
        ampli.mapPoiDetailStreetView({
          poi_id: id,
          poi_name: flowSite.properties?.name,
          poi_type: 'Flow Site',
        });
        services.openStreetView();
      }),
    );
  actions.push({
    label: 'Measure',
    accessibilityLabel: 'Measure distance from this flow station',
    icon: (icon) => <FontAwesome {...icon} name="ruler" />,
    onPress: () => {
      measureAction(flowSite, map, services).onPress();
      void map.getState().flyToPoint(flowSite.geometry.coordinates, 12);
    },
  });
  return (
    <DrawerFooter sheet={sheet}>
      <DrawerFooterActions actions={actions} />
    </DrawerFooter>
  );
};
