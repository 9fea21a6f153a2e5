import { numberWithCommas } from '@libs/common/format/numbers';
import type { Coordinates } from '@libs/common/geo/coordinates';
import { useUnits } from '@libs/common/units';
import { copyText } from '@libs/platform/sharing/clipboard';
import { IonIcon } from '@libs/ui/icons';
import { ListDivider, ListItem, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { View } from 'react-native';

import { useElevation } from './useElevation';

export const LocationDetails = ({ coordinates }: { coordinates: Coordinates }) => {
  const { formatElevation } = useUnits();
  const feet = useElevation(coordinates);
  const { value, unit } = formatElevation(feet);
  const [longitude, latitude] = coordinates;
  const position = `${latitude.toFixed(5)}, ${longitude.toFixed(5)}`;
  return (
    <ListSection title="Details">
      <ListItem
        multilineValue
        accessibilityLabel="Copy coordinates to clipboard"
        onPress={() => void copyText(position)}
        rightChild={
          <View className="flex-row items-center justify-end gap-2">
            <View className="shrink">
              <ListItem.Value>{position}</ListItem.Value>
            </View>
            <IonIcon name="copy-outline" size={16} className="text-icon-neutral-03" />
          </View>
        }
      >
        <ListItem.Label>Coordinates</ListItem.Label>
      </ListItem>
      <ListDivider inset />
      <ListItem
        rightChild={
          <ListItem.Value>{feet === null ? '--' : `${numberWithCommas(value)} ${unit}`}</ListItem.Value>
        }
      >
        <ListItem.Label>Elevation</ListItem.Label>
      </ListItem>
    </ListSection>
  );
};
