import { useApolloClient } from '@apollo/client/react';
import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator } from 'react-native';

import { findPlace, findStation, type FindTarget, findWater, type MapTarget } from './mapTargets';

interface Props {
  /** However it has ended. */
  onComplete: () => void;
  /** In place of the alert, and of `onComplete`. */
  onNotFound?: () => void;
}

/** A spinner that fetches a record, then leaves the assistant and shows the record on the map. */
const Navigator = ({ find, id, onComplete, onNotFound }: Props & { find: FindTarget; id: string }) => {
  const client = useApolloClient();
  const follow = useEffectEvent((target: MapTarget) => {
    if ('params' in target) navigateToDashboardMap(target.params, onComplete);
    else if (onNotFound) onNotFound();
    else {
      void showAlert(...target.problem);
      onComplete();
    }
  });
  useEffect(() => {
    let isWanted = true;
    void find(client, id).then((target) => isWanted && follow(target));
    return () => void (isWanted = false);
  }, [find, client, id]);
  const color = useThemeColors()['icon-accent-01'];
  return <ActivityIndicator accessibilityLabel="Opening the map" color={color} style={{ padding: 20 }} />;
};

export const WaterBodyNavigator = ({ uuid, ...props }: Props & { uuid: string }) => (
  <Navigator {...props} find={findWater} id={uuid} />
);

export const POINavigator = ({ uuid, ...props }: Props & { uuid: string }) => (
  <Navigator {...props} find={findPlace} id={uuid} />
);

export const FlowStationNavigator = (props: Props & { id: string }) => (
  <Navigator {...props} find={findStation} />
);
