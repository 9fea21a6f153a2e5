import { createHash } from 'node:crypto';

import { fileOf } from '../http/body';
import { failure, json } from '../http/replies';
import type { Route } from '../http/router';
import { uploadLimit } from '../uploads/uploads';

const species = ['Brown Trout', 'Rainbow Trout', 'Cutthroat Trout', 'Brook Trout', 'Mountain Whitefish'];

const noErrors = { prediction_error: null, eye_ratio_error: null, species_error: null };

/**
 * Pretends to measure the fish in a photo: the same photo always shows the same fish. The words "bass", "blurry"
 * and "fail" in its name bring the other answers.
 */
export const measureFishRoutes: Route[] = [
  [
    'POST',
    '/predict',
    async ({ request }) => {
      const photo = await fileOf(request, 'file', uploadLimit);
      if (!photo) return failure(400, 'The form has no photo under the name "file", or it is too large.');
      if (photo.name.includes('fail')) return failure(500, 'The measuring has failed.');
      if (photo.name.includes('bass')) return json({ ...noErrors, species: 'Not a trout' });
      if (photo.name.includes('blurry')) return json({ ...noErrors, eye_ratio_error: 'No eye was found.' });
      const [kind = 0, size = 0, eye = 0] = createHash('sha1')
        .update(Buffer.from(await photo.arrayBuffer()))
        .digest();
      const length = 9 + (size / 255) * 14;
      return json({
        predicted_length: length,
        eyeball_estimate: length + eye / 255 - 0.5,
        predicted_weight: (length ** 3 / 3400) * 16,
        species: species[kind % species.length],
        full_species_dict: Object.fromEntries(
          species.map((name, i) => [name, i === kind % species.length ? 0.9 : 0.02]),
        ),
        ...noErrors,
      });
    },
  ],
];
