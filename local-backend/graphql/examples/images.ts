import { routes } from '../data/routes';
import { sampleUser } from '../data/users';

const { uuid } = routes.of(sampleUser())[0]!.images[0]!;

export const examples = {
  GENERATE_SIGNED_UPLOAD_URL: { filePrivacy: 'USER_ROUTES', imageType: 'image/jpeg' },
  RemoveImageDocument: { uuid },
  UpdateImageDocument: { uuid, caption: 'The bridge' },
};
