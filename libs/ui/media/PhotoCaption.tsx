import type { ImageRecord } from '@libs/ui/display/normalizeImages';
import { Text } from 'react-native';

import { photoHeading } from './photoText';

interface Props {
  image: ImageRecord;
  /** One line each. */
  isShort?: boolean;
}

/** Who took a photo, what it shows and who owns it. */
export const PhotoCaption = ({ image, isShort = false }: Props) => {
  const heading = photoHeading(image);
  const lines = isShort ? 1 : undefined;
  return (
    <>
      {heading !== '' && (
        <Text className="font-secondary-700 text-14 text-text-neutral-01-light">{heading}</Text>
      )}
      {image.caption && (
        <Text
          numberOfLines={lines}
          className="font-secondary-400 text-14 text-text-neutral-01-light opacity-85"
        >
          {image.caption}
        </Text>
      )}
      {image.attribution && (
        <Text
          numberOfLines={lines}
          className="font-secondary-400 text-12 text-text-neutral-01-light opacity-85"
        >
          {image.attribution}
        </Text>
      )}
    </>
  );
};
