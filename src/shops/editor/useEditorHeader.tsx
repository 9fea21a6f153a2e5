import { useLazyQuery } from '@apollo/client/react';
import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { useUnfinished } from '@libs/common/app/useUnfinished';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Text } from 'react-native';

import { HeaderButton } from '@/shops/parts/HeaderButton';
import { useTell } from '@/shops/parts/useTell';

const MapButton = ({ uuid }: { uuid: string }) => {
  const navigation = useNavigation();
  const tell = useTell();
  const [fetchWater, { loading }] = useLazyQuery(FETCH_WATER, { fetchPolicy: 'cache-first' });
  const open = async () => {
    try {
      const selectedWater = (await fetchWater({ variables: { uuid } })).data?.bodyOfWater;
      if (!navigation.isFocused()) return;
      if (selectedWater) navigateToDashboardMap({ selectedWater });
      else void showAlert('Unavailable', 'Could not load this waterbody on the map.');
    } catch (error) {
      if (navigation.isFocused()) tell.failure('Could not open the map.', 2000)(error);
    }
  };
  return (
    <HeaderButton
      icon="map-location-dot"
      accessibilityLabel="View this waterbody on the map"
      disabled={loading}
      onPress={() => void open()}
    />
  );
};

const Title = ({ title, waterName }: Pick<Options, 'title' | 'waterName'>) => (
  <Text
    accessibilityRole="header"
    numberOfLines={1}
    className="max-w-60 font-primary-600 text-16 text-text-neutral-01"
  >
    {title}
    {!!waterName && <Text className="font-primary text-text-neutral-03">{` · ${waterName}`}</Text>}
  </Text>
);

interface Options {
  title: string;
  waterName?: string | null;
  /** Of the water that the map button shows. */
  waterUuid?: string | null;
  /** Every way out of the screen then asks first. */
  wouldLoseChanges: boolean;
}

export const useEditorHeader = ({ title, waterName, waterUuid, wouldLoseChanges }: Options) => {
  const navigation = useNavigation();
  useUnfinished(wouldLoseChanges, {
    asksAlways: true,
    ask: (go) =>
      void showAlert(
        'Discard unsaved changes?',
        'You have unsaved changes to this report. Are you sure you want to leave?',
        [
          { text: 'Keep editing', style: 'cancel' },
          { text: 'Discard', style: 'destructive', onPress: go },
        ],
      ),
  });
  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled: !wouldLoseChanges,
      headerBackVisible: false,
      headerLeft: () => (
        <HeaderButton icon="chevron-left" accessibilityLabel="Go back" onPress={() => navigation.goBack()} />
      ),
      headerTitle: () => <Title title={title} waterName={waterName} />,
      headerRight: waterUuid ? () => <MapButton uuid={waterUuid} /> : undefined,
    });
  }, [navigation, title, waterName, waterUuid, wouldLoseChanges]);
};
