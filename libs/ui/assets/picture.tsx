import type { ComponentProps } from 'react';
import { Image } from 'react-native';

import { pictureFiles } from './pictureFiles';

/** An image view that always shows one built-in picture, whatever source it is given. */
export const picture =
  (name: keyof typeof pictureFiles) => (props: Omit<ComponentProps<typeof Image>, 'source'>) => (
    <Image {...props} source={pictureFiles[name]} />
  );

/** Any element of `ImageAssets`, for tables that hold pictures. */
export type Picture = ReturnType<typeof picture>;
