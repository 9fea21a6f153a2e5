/** Red, green and blue, from 0 to 255. */
export const channels = (color: string) => {
  const hex = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(color)?.[1];
  if (!hex) return (color.match(/[\d.]+/g) ?? []).slice(0, 3).map(Number);
  const digits = hex.length === 3 ? hex.replace(/./g, '$&$&') : hex;
  return [0, 2, 4].map((at) => Number.parseInt(digits.slice(at, at + 2), 16));
};

const luminance = (color: string) => {
  const [red = 0, green = 0, blue = 0] = channels(color).map((channel) => {
    const share = channel / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

/** From 1 (the same) to 21 (black on white); text needs 4.5. */
export const contrast = (one: string, other: string) => {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].toSorted((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
};

/** A colour that means something, as an ink: as much darker or lighter as it takes to be read on a fill. */
export const shadeReadableOn = (fill: string, color: string) => {
  const end = readableOn(fill, '#000000', '#FFFFFF') === '#000000' ? 0 : 255;
  const shades = Array.from({ length: 10 }, (_, step) => {
    const mixed = channels(color).map((channel) => Math.round(channel + ((end - channel) * (step + 1)) / 10));
    return `rgb(${mixed.join(', ')})`;
  });
  return readableOn(fill, color, ...shades);
};

/** The first ink that can be read on a fill, or else the one that is read best. */
export const readableOn = (fill: string, ...inks: string[]) =>
  inks.find((ink) => contrast(fill, ink) >= 4.5) ??
  inks.toSorted((a, b) => contrast(fill, b) - contrast(fill, a))[0]!;
