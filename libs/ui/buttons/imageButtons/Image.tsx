import { CachedImage } from '@libs/ui/display/CachedImage';
import { normalize } from '@libs/ui/theme/normalize';
import type { ImageProps } from 'expo-image';

interface Props extends ImageProps {
  size?: number;
  borderRadius?: number;
}

/** No screen shows it: they use `CachedImage`. */
export const Image = ({ size = normalize(60), borderRadius = normalize(10), style, ...props }: Props) => (
  <CachedImage {...props} style={[{ width: size, height: size, borderRadius }, style]} />
);
