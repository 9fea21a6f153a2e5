import type { Map as MapLibreMap } from 'maplibre-gl';

import { isEqual } from '../isEqual';
import type { MapImage } from './nodes';

const nothing = { width: 1, height: 1, data: new Uint8Array(4) };

/**
 * Names images for the map, and loads each when a symbol first asks for it: of the app's many icons few are in view,
 * and pictures that nobody sees would hold up the tiles.
 */
export class ImageSync {
  private named = new Map<string, MapImage>();
  /** Asked for before they had a name here. */
  private missed = new Set<string>();

  constructor(private readonly map: MapLibreMap) {
    map.on('styleimagemissing', ({ id }: { id: string }) => {
      const image = this.named.get(id);
      if (!image) return void this.missed.add(id);
      map.addImage(id, nothing); // until it has arrived
      void this.load(id, image);
    });
  }

  apply(images: Record<string, MapImage>) {
    for (const [name, image] of Object.entries(images)) {
      if (isEqual(this.named.get(name), image)) continue;
      this.named.set(name, image);
      if (this.missed.delete(name)) this.map.addImage(name, nothing);
      if (this.map.hasImage(name)) void this.load(name, image);
    }
  }

  /** The map is gone. */
  forget() {
    this.named.clear();
  }

  private async load(name: string, image: MapImage) {
    try {
      const { data } = await this.map.loadImage(image.url);
      // Replaced meanwhile, or gone with the base style: then it is asked for again.
      if (this.named.get(name) !== image || !this.map.hasImage(name)) return;
      const pixelRatio = image.width ? data.width / image.width : (image.scale ?? 1);
      this.map.removeImage(name);
      this.map.addImage(name, data, { pixelRatio, sdf: image.sdf ?? false });
    } catch (error) {
      console.warn(`Map: no image for "${name}": ${error}`);
    }
  }
}
