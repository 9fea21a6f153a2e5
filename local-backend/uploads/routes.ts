import { userOf } from '../graphql/data/users';
import { fileOf, readBody } from '../http/body';
import { failure, json } from '../http/replies';
import type { Route } from '../http/router';
import { addSpatialFile } from './addSpatialFile';
import { readSpatialFile } from './spatialFile';
import { fileNamed, keepFile, publish, redeem, uploadLimit } from './uploads';

const tooLarge = () => failure(413, 'The file is too large.');

export const uploadRoutes: Route[] = [
  [
    'PUT',
    '/uploads/{ticket}',
    async ({ request, params }) => {
      const name = redeem(params.ticket!);
      if (!name) return failure(403, 'This address was never signed, or a file was already sent to it.');
      const body = await readBody(request, uploadLimit);
      if (!body) return tooLarge();
      keepFile(request.headers.get('content-type') ?? '', body, name);
      return new Response(null, { status: 200 });
    },
  ],
  [
    'GET',
    '/media/{name}',
    ({ params }) => {
      const file = fileNamed(params.name!);
      if (!file) return failure(404, 'There is no such file. Restarting the backend forgets all uploads.');
      return new Response(new Uint8Array(file.body), {
        headers: { 'content-type': file.type, 'x-content-type-options': 'nosniff' },
      });
    },
  ],
  [
    'POST',
    '/images/public-image',
    async ({ request, url }) => {
      if (!userOf(request.headers.get('authorization'))) return failure(401, 'Sign in to send a picture.');
      const image = await fileOf(request, 'image', uploadLimit);
      if (!image) return failure(400, 'The form has no picture under the name "image", or it is too large.');
      return json({ uri: publish(url.origin, image.type, Buffer.from(await image.arrayBuffer())) });
    },
  ],
  [
    'POST',
    '/spatial-upload',
    async ({ request }) => {
      const user = userOf(request.headers.get('authorization'));
      if (!user) return failure(401, 'Sign in to send a file.');
      const file = await fileOf(request, 'fileToUpload', uploadLimit);
      if (!file)
        return failure(400, 'The form has no file under the name "fileToUpload", or it is too large.');
      try {
        addSpatialFile(user, readSpatialFile(file.name, await file.text()));
        return json({ received: file.name }, 201);
      } catch (error) {
        return failure(422, String(error));
      }
    },
  ],
];
