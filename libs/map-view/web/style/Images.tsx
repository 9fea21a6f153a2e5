/*
 * Brings the different ways to give a picture into one shape, and passes them on by name as a
 * single node. An entry without a usable address is left out with a warning, so the others still
 * reach the map.
 */
import type { Images as PhoneImages } from '@rnmapbox/maps';
import type { ComponentProps } from 'react';

import { NodeElement } from './NodeElement';
import type { MapImage } from './nodes';

type Props = ComponentProps<typeof PhoneImages>;
type Entry = NonNullable<Props['images']>[string];

/** An address, a picture that the bundler resolved (`require('./pin.png')`), or either with drawing options. */
const toImage = (entry: Entry): MapImage | undefined => {
  if (typeof entry === 'string') return { url: entry };
  if (typeof entry !== 'object' || Array.isArray(entry)) return undefined;
  if ('uri' in entry) return entry.uri ? { url: entry.uri, width: entry.width } : undefined;
  if ('image' in entry && entry.image) {
    // The inner picture may be an address or a resolved one. This entry's `sdf` and `scale` are
    // laid over its result, while a `width` found inside is kept.
    const image = toImage(entry.image as Entry);
    return image && { ...image, sdf: entry.sdf, scale: entry.scale };
  }
  if ('url' in entry && entry.url) return { url: entry.url, sdf: entry.sdf, scale: entry.scale };
  return undefined;
};

export const Images = ({ images = {} }: Pick<Props, 'images'>) => {
  const resolved: Record<string, MapImage> = {};
  for (const [name, entry] of Object.entries(images)) {
    const image = toImage(entry);
    if (image) resolved[name] = image;
    else console.warn(`Map: "${name}" is no picture that the map can load.`);
  }
  return <NodeElement node={{ kind: 'images', images: resolved }} />;
};
