import type { ComponentProps } from 'react';
import { Image, type ImageURISource } from 'react-native';

import { pictureFiles } from './pictureFiles';

type Props = Omit<ComponentProps<typeof Image>, 'source'>;
type OnLoad = NonNullable<Props['onLoad']>;

/** Phones tell a loaded picture's size in the event, browsers don't: there it stands in the source. */
const withSize =
  (onLoad: OnLoad, name: keyof typeof pictureFiles): OnLoad =>
  (event) => {
    if (event.nativeEvent.source) return onLoad(event);
    const { uri = '', width = 0, height = 0 } = pictureFiles[name] as ImageURISource;
    return onLoad({ ...event, nativeEvent: { source: { uri, width, height } } });
  };

/** An image view that always shows one built-in picture, whatever source it is given. */
export const picture =
  (name: keyof typeof pictureFiles) =>
  ({ onLoad, ...props }: Props) => (
    <Image {...props} onLoad={onLoad && withSize(onLoad, name)} source={pictureFiles[name]} />
  );

/** Any element of `ImageAssets`, for tables that hold pictures. */
export type Picture = ReturnType<typeof picture>;
