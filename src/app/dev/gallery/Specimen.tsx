import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

/** What a file of the gallery exports: one area of the kit. */
export interface GalleryArea {
  title: string;
  Content: () => ReactNode;
}

interface Props {
  name: string;
  children: ReactNode;
}

/** One control in some of its states, under its name. */
export const Specimen = ({ name, children }: Props) => (
  <View className="gap-2">
    <Text className="font-secondary-600 text-12 text-text-neutral-04">{name}</Text>
    <View className="flex-row flex-wrap items-center gap-2">{children}</View>
  </View>
);
