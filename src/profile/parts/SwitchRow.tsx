import { PlatformSwitch } from '@libs/ui/inputs/toggle/PlatformSwitch';
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';

import { Hint } from './Page';

interface Props extends ComponentProps<typeof PlatformSwitch> {
  label: string;
  help: string;
}

export const SwitchRow = ({ label, help, ...toggle }: Props) => (
  <View className="flex-row items-center gap-4 px-4 py-3">
    <View className="flex-1 gap-0.5">
      <Text className="font-secondary-600 text-16 text-text-neutral-01">{label}</Text>
      <Hint>{help}</Hint>
    </View>
    <PlatformSwitch {...toggle} />
  </View>
);
