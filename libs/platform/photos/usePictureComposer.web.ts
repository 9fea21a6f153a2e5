import { useRef } from 'react';

import { writeFile } from '../storage/files';
import type * as phone from './usePictureComposer';

export const usePictureComposer: typeof phone.usePictureComposer = ({ width, height }, shapes) => ({
  viewRef: useRef(null),
  underlay: null,
  compose: async (picture, file) => {
    const image = new Image();
    image.src = picture;
    await image.decode();
    const canvas = new OffscreenCanvas(width, height);
    const pen = canvas.getContext('2d');
    if (!pen) throw new Error('Surface creation failed');

    const scale = Math.max(width / image.width, height / image.height);
    const [across, down] = [image.width * scale, image.height * scale];
    pen.imageSmoothingQuality = 'high';
    pen.drawImage(image, (width - across) / 2, (height - down) / 2, across, down);
    for (const { d, fill, stroke = 'transparent' } of shapes) {
      const path = new Path2D(d);
      pen.fillStyle = fill;
      pen.strokeStyle = stroke;
      // oxlint-disable-next-line unicorn/no-array-fill-with-reference-type -- no array
      pen.fill(path, 'evenodd');
      pen.stroke(path);
    }
    const png = await canvas.convertToBlob();
    await writeFile(file, new Uint8Array(await png.arrayBuffer()));
  },
});
