import { MaterialCommunityIcon } from '@libs/ui/icons';
import { Text, View } from 'react-native';

import { PlatformSwitch } from './PlatformSwitch';

interface Props {
  value: boolean;
  onValueChange: (value: boolean) => void;
}

/** Whether the user's trout photos go to the photo programme. */
export const OptInGillmarkSwitch = (props: Props) => (
  <View className="flex-row items-center gap-3 rounded-xl bg-background-neutral-02 px-4 py-3">
    <MaterialCommunityIcon name="fingerprint" size={20} className="text-icon-brand-01" />
    <Text className="flex-1 font-secondary-600 text-16 text-text-neutral-01">Opt in to Gillmark</Text>
    <PlatformSwitch {...props} accessibilityLabel="Opt in to Gillmark" />
  </View>
);
