import type { Map as MapLibreMap } from 'maplibre-gl';

import { isEqual } from '../isEqual';
import type { MapImage } from './nodes';

/** Loads named images into the map. Symbols that wait for one are drawn when it arrives. */
export class ImageSync {
  private applied = new Map<string, MapImage>();

  constructor(private readonly map: MapLibreMap) {}

  reset() {
    this.applied.clear();
  }

  apply(images: Record<string, MapImage>) {
    for (const [name, image] of Object.entries(images)) {
      if (isEqual(this.applied.get(name), image)) continue;
      this.applied.set(name, image);
      this.load(name, image).catch((error: Error) =>
        console.warn(`Map: no image for "${name}": ${error.message}`),
      );
    }
  }

  private async load(name: string, image: MapImage) {
    const { data } = await this.map.loadImage(image.url);
    if (this.applied.get(name) !== image) return; // replaced meanwhile, or the map is gone
    if (this.map.hasImage(name)) this.map.removeImage(name);
    const pixelRatio = image.width ? data.width / image.width : (image.scale ?? 1);
    this.map.addImage(name, data, { pixelRatio, sdf: image.sdf ?? false });
  }
}
