import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { Image, StyleSheet, type View } from 'react-native';

import { pause } from '../pause';
import { copyFile, deleteFile } from '../storage/files';
import { captureView } from './captureView';

/** An SVG path, filled by the even-odd rule. */
export interface Shape {
  d: string;
  fill: string;
  stroke?: string;
}

interface Composer {
  /** For the view that shows the shapes. */
  viewRef: RefObject<View | null>;
  /** Its first child. */
  underlay: ReactNode;
  /** Writes the shapes over a picture into a PNG file, one pixel for each point. The picture's own file is used up. */
  compose: (picture: string, file: string) => Promise<void>;
}

/** A picture that has loaded is on the screen a few frames later. */
const UNTIL_DRAWN_MS = 100;

const asAddress = (path: string) => (path.startsWith('/') ? `file://${path}` : path);

/** Phones have no canvas: the picture is laid into the view that shows the shapes, and that view is captured. */
export const usePictureComposer = (size: { width: number; height: number }, _shapes: Shape[]): Composer => {
  const viewRef = useRef<View>(null);
  const [underlay, setUnderlay] = useState<ReactNode>(null);

  const layUnder = (uri: string) =>
    new Promise((resolve, reject) =>
      setUnderlay(
        <Image
          source={{ uri }}
          style={StyleSheet.absoluteFill}
          fadeDuration={0}
          onLoad={resolve}
          onError={() => reject(new Error('Image decode failed'))}
        />,
      ),
    );

  const compose = async (picture: string, file: string) => {
    const temporary = [asAddress(picture)];
    try {
      await layUnder(asAddress(picture));
      await pause(UNTIL_DRAWN_MS);
      const captured = asAddress(await captureView(viewRef));
      temporary.push(captured);
      const scaled = await ImageManipulator.manipulate(captured).resize(size).renderAsync();
      const { uri } = await scaled.saveAsync({ format: SaveFormat.PNG });
      temporary.push(uri);
      await copyFile(uri, file);
    } finally {
      setUnderlay(null);
      void Promise.allSettled(temporary.map(deleteFile));
    }
  };

  return { viewRef, underlay, compose };
};
