import type { Picture } from '@libs/ui/assets/picture';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

type Props = { label: string } & ({ icon: ReactNode } | { Logo: Picture; logoLabel: string });

/** Under a drawer's title: what kind of thing it is about. */
export const FeatureSubHeader = (props: Props) => (
  <View className="flex-row items-center gap-2 px-4 pb-3">
    {'icon' in props ? (
      props.icon
    ) : (
      <props.Logo
        accessibilityLabel={props.logoLabel}
        resizeMode="contain"
        style={{ width: 24, height: 24 }}
      />
    )}
    <Text numberOfLines={1} className="shrink font-primary-600 text-17 text-text-neutral-03">
      {props.label}
    </Text>
  </View>
);
