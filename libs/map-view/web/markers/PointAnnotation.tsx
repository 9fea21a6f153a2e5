import type { PointAnnotation as PhonePointAnnotation } from '@rnmapbox/maps';
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

import { MarkerView } from './MarkerView';

type Props = Pick<
  ComponentProps<typeof PhonePointAnnotation>,
  'anchor' | 'children' | 'coordinate' | 'id' | 'onSelected' | 'title'
>;

export const PointAnnotation = ({ anchor, children, coordinate, id, onSelected, title }: Props) => (
  <MarkerView coordinate={coordinate} anchor={anchor}>
    <Pressable
      accessibilityLabel={title}
      disabled={!onSelected}
      onPress={() =>
        onSelected?.({
          type: 'Feature',
          id,
          geometry: { type: 'Point', coordinates: coordinate },
          properties: {},
        } as unknown as Parameters<NonNullable<typeof onSelected>>[0])
      }
    >
      {children}
    </Pressable>
  </MarkerView>
);
