import { catches } from '../data/catches';
import { sampleUser } from '../data/users';

const { uuid } = catches.of(sampleUser())[0]!;
const fish = {
  species: 'Brown Trout',
  keptOrReleased: 'Released',
  dateObject: new Date().toISOString(),
  latitude: '45.2',
  longitude: '-111.7',
  flowSiteId: '1585',
  waterColumn: 3,
};

export const examples = {
  PhotoByUuidDocument: { uuid },
  GenerateUserImageSignedUploadUrlDocument: { imageType: 'image/jpeg' },
  CreatePhotoDocument: { ...fish, uuid: 'new', uri: 'PLACEHOLDER' },
  UpdatePhotoUriDocument: { uuid, uri: 'https://media.example/1' },
  UpdatePhotoWaterClarityUriDocument: { uuid, waterClarityUri: 'https://media.example/1' },
  UpdatePhotoDocument: { ...fish, uuid },
  UpdatePhotoFavoriteValueDocument: { uuid, isFavorite: true },
  DeletePhotosByUuidDocument: { uuids: [uuid] },
};
