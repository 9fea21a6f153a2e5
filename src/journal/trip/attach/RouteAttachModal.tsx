import { skipToken, useQuery } from '@apollo/client/react';
import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { GET_ROUTES } from '@libs/data-access/operations/routes';

import { Muted, SmallHeading } from '@/journal/trip/shared/controls';
import { EditFieldModal } from '@/journal/trip/shared/EditFieldModal';
import { Loading, Notice } from '@/journal/trip/shared/notices';
import { NewRouteAction, RouteListItem, UnlinkRow } from '@/journal/trip/shared/rows';
import type { PickedRoute } from '@/journal/trip/types';

interface Props {
  visible: boolean;
  onClose: () => void;
  currentRouteUuid: string | null;
  onPick: (route: PickedRoute) => void;
  onUnlink: () => void;
  onTrackNewRoute?: () => void;
  onBuildNewRoute?: () => void;
}

export const RouteAttachModal = ({
  visible,
  onClose,
  currentRouteUuid,
  onPick,
  onUnlink,
  onTrackNewRoute,
  onBuildNewRoute,
}: Props) => {
  const onTrack = useAmplitudeFeatureFlag('route-tracking', true) && onTrackNewRoute;
  const { data, loading } = useQuery(GET_ROUTES, visible ? {} : skipToken);
  const andClose = (choice: () => void) => () => {
    choice();
    onClose();
  };
  return (
    <EditFieldModal
      visible={visible}
      onClose={onClose}
      title={currentRouteUuid ? 'Change route' : 'Link a route'}
      items={data?.routes}
      renderItem={(route) => (
        <RouteListItem
          title={route.title}
          distance={route.distance}
          isSelected={route.uuid === currentRouteUuid}
          onPress={andClose(() => onPick(route))}
        />
      )}
      empty={
        loading ? (
          <Loading what="Your routes">
            <Muted>Loading your routes…</Muted>
          </Loading>
        ) : (
          <Notice text="No saved routes yet." />
        )
      }
    >
      {!!currentRouteUuid && <UnlinkRow label="Unlink current route" onPress={andClose(onUnlink)} />}
      {(onTrack || onBuildNewRoute) && (
        <>
          <SmallHeading className="px-4 pt-5 pb-1">Create a new route</SmallHeading>
          {onTrack && (
            <NewRouteAction
              icon="location-arrow"
              label="Track a new route"
              subtitle="Record live with GPS — comes back here when you save"
              onPress={andClose(onTrack)}
            />
          )}
          {onBuildNewRoute && (
            <NewRouteAction
              icon="ruler-horizontal"
              label="Measure a new route"
              subtitle="Draw the route on the map"
              onPress={andClose(onBuildNewRoute)}
            />
          )}
          <SmallHeading className="px-4 pt-5 pb-1">Saved routes</SmallHeading>
        </>
      )}
    </EditFieldModal>
  );
};
