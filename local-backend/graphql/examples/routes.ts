import { curatedRoutes } from '../../region/curatedRoutes';
import { routes } from '../data/routes';
import { sampleUser, users } from '../data/users';

const { uuid, geom } = routes.of(sampleUser())[0]!;

export const examples = {
  CREATE_ROUTE: { uuid: 'new', title: 'A line', geom, data: '{}', routeSource: 'MEASURED' },
  UPDATE_ROUTE: { uuid, title: 'Another name', submitForUgc: true },
  DELETE_ROUTE: { uuid },
  ADD_ROUTE_IMAGE: { routeUuid: uuid, uuid: 'new', uri: 'https://media.example/1' },
  SAVE_SHARED_ROUTE: { uuid: routes.of(users.all()[1]!)[0]!.uuid },
  FETCH_CURATED_ROUTE: { uuid: curatedRoutes.features[0]!.properties.uuid },
};
