import { sampleUser } from '../data/users';
import { waypoints } from '../data/waypoints';

const { uuid, geometry } = waypoints.of(sampleUser())[0]!;
const hazard = { uuid: waypoints.all().find(({ type }) => type === 'hazard')!.uuid };
const place = { title: 'Put-in', type: 'put in', geometry, photo: '', data: '{}', submitForUgc: false };

export const examples = {
  FETCH_HONEY_HOLE: { id: uuid },
  CONFIRM_HAZARD: hazard,
  CLEAR_HAZARD: hazard,
  SAVE_SHARED_HONEY_HOLE: { uuid: waypoints.all().find(({ owner }) => owner !== sampleUser().uuid)!.uuid },
  CREATE_HONEY_HOLE: { ...place, uuid: 'new' },
  UPDATE_HONEY_HOLE: { ...place, uuid },
  UPDATE_WAYPOINT_PHOTO: { uuid, photo: 'https://media.example/1' },
  DELETE_HONEY_HOLE: { deleteZozedUzorId: uuid },
  ADD_WAYPOINT_IMAGE: { zozedUzorUuid: uuid, uuid: 'new', uri: 'https://media.example/1' },
};
