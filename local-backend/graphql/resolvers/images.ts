import type { Resolvers } from '../../generated/resolvers';
import type { Image } from '../data/images';

export const images: Resolvers = {
  Image: {
    /** Pictures that the backend brings along stand under its own address. */
    uri(image, _, { origin }) {
      const { uri } = image as Image;
      return uri?.startsWith('/') ? origin + uri : uri;
    },
  },
};
