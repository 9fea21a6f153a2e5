import { platformName } from '@libs/platform/device/platformName';
import { PixelRatio } from 'react-native';

interface Hitbox {
  width: number;
  height: number;
}

/** In points, as the SDK's own. */
const fingertip = { width: 44, height: 44 };

/** Android takes a hitbox for pixels, of which a phone has some three to a point: fingers would miss. */
export const hitboxOnPhone = (hitbox: Hitbox | undefined) => {
  if (platformName !== 'android') return hitbox;
  const { width, height } = hitbox ?? fingertip;
  return { width: width * PixelRatio.get(), height: height * PixelRatio.get() };
};
