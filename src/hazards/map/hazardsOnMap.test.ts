import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { simulation } from '@libs/platform/simulator';

import { createMapStore } from '@/map/state/createMapStore';
import type { MapRequest } from '@/map/state/mapFeature';

import { hazardsOnMap } from './hazardsOnMap';

test('without a signal, who asks for a hazard that the phone does not know hears so at once', async () => {
  simulation.setState({ online: false });
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(() => new Observable(() => undefined)),
  });
  const showToast = vi.fn<MapRequest['showToast']>();
  const map = createMapStore({ client, showToast });
  await hazardsOnMap.params!.selectedHazardUuid!('h', { map, client, params: {}, showToast } as never);
  expect(showToast).toHaveBeenCalledOnce();
});
