import type { Resolvers } from '../../generated/resolvers';
import { signedUpload } from '../../uploads/uploads';
import type { Context } from '../context';
import { changeImage } from '../data/albums';

const upload = ({ me, origin }: Context) => {
  me();
  return signedUpload(origin);
};

export const images: Resolvers = {
  Mutation: {
    generateSignedUploadUrl: (_, __, context) => upload(context),
    generateUserImageSignedUploadUrl: (_, __, context) => upload(context),
    // A repeated removal finds nothing left to remove, and that is what was asked for.
    removeImage: (_, { uuid }, { me }) => changeImage(me(), uuid, () => undefined) ?? { uuid },
    updateImage(_, { uuid, caption }, { me }) {
      const image = changeImage(me(), uuid, (old) => ({ ...old, caption: caption ?? null }));
      if (!image) throw new Error('image not found');
      return image;
    },
  },
};
