import { skipToken, useQuery } from '@apollo/client/react';
import { GET_ROUTES } from '@libs/data-access/operations/routes';
import { Spinner } from '@libs/ui/display/Spinner';

import { EditFieldModal } from '@/journal/trip/shared/EditFieldModal';
import { Loading, Notice } from '@/journal/trip/shared/notices';
import { RouteListItem } from '@/journal/trip/shared/rows';
import type { PickedRoute } from '@/journal/trip/types';

interface Props {
  visible: boolean;
  onClose: () => void;
  onPick: (route: PickedRoute) => void;
}

export const RoutePickerDrawer = ({ visible, onClose, onPick }: Props) => {
  const { data, loading } = useQuery(GET_ROUTES, visible ? {} : skipToken);
  return (
    <EditFieldModal
      isBack
      visible={visible}
      onClose={onClose}
      title="Pick a saved route"
      items={data?.routes}
      renderItem={(route) => (
        <RouteListItem
          title={route.title}
          distance={route.distance}
          onPress={() => {
            onClose();
            onPick(route);
          }}
        />
      )}
      empty={
        loading ? (
          <Loading what="Your routes">
            <Spinner />
          </Loading>
        ) : (
          <Notice
            title="No saved routes yet"
            text="Track or measure a route on the map and it'll show up here."
          />
        )
      }
    />
  );
};
