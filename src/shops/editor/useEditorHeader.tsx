import { useAction } from '@libs/common/app/useAction';
import { useUnfinished } from '@libs/common/app/useUnfinished';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { HeaderButton } from '@libs/ui/buttons/HeaderButton';
import { FontAwesome } from '@libs/ui/icons';
import { useTell } from '@libs/ui/toasts/useTell';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Text } from 'react-native';

import { useOpenOnMap } from '@/map/state/openOnMap/openOnMap';

const MapButton = ({ uuid }: { uuid: string }) => {
  const tell = useTell(2500);
  const openOnMap = useOpenOnMap();
  const [open, isOpening] = useAction(async () => {
    const outcome = await openOnMap({ kind: 'water', id: uuid, known: {} });
    if (outcome.is === 'failed') tell.failure('Could not open the map.', 2000)(outcome.error);
    else if (outcome.is !== 'open' && outcome.is !== 'left')
      void showAlert('Unavailable', 'Could not load this waterbody on the map.');
  });
  return (
    <HeaderButton
      accessibilityLabel="View this waterbody on the map"
      disabled={isOpening}
      onPress={() => void open()}
    >
      <FontAwesome name="map-location-dot" size={16} className="text-icon-neutral-02" />
    </HeaderButton>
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
        <HeaderButton accessibilityLabel="Go back" onPress={() => navigation.goBack()}>
          <FontAwesome name="chevron-left" size={16} className="text-icon-neutral-02" />
        </HeaderButton>
      ),
      headerTitle: () => <Title title={title} waterName={waterName} />,
      headerRight: waterUuid ? () => <MapButton uuid={waterUuid} /> : undefined,
    });
  }, [navigation, title, waterName, waterUuid, wouldLoseChanges]);
};
