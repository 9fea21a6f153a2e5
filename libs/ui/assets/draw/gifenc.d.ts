/** The package has no types of its own. */
declare module 'gifenc' {
  type Palette = number[][];
  export const quantize: (rgba: Uint8Array, maxColors: number) => Palette;
  export const applyPalette: (rgba: Uint8Array, palette: Palette) => Uint8Array;
  export const GIFEncoder: () => {
    writeFrame: (
      indexes: Uint8Array,
      width: number,
      height: number,
      options: { palette: Palette; delay: number },
    ) => void;
    finish: () => void;
    bytes: () => Uint8Array;
  };
}
