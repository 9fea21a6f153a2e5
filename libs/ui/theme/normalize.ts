import { Dimensions, PixelRatio } from 'react-native';

/** The phone that the lengths were drawn for. */
const design = { width: 390, height: 844 };

const { width, height } = Dimensions.get('window');

/** Small phones get smaller lengths, tablets hardly larger ones: they show more instead. */
const factorOf = (length: number, designed: number) => Math.min(Math.max(length / designed, 0.85), 1.15);

const factors = {
  width: factorOf(Math.min(width, height), design.width),
  height: factorOf(Math.max(width, height), design.height),
};

/** Scales a length to the device, always by the factors of the first screen: also while modules load. */
export const normalize = (size: number, axis: keyof typeof factors = 'width') =>
  PixelRatio.roundToNearestPixel(size * factors[axis]);
