import { useMemo } from 'react';

import { mapOfEntities } from '@/assistant/model/ChatEntity';
import type { ChatContextInfo } from '@/assistant/model/messages';

import { resolveEntity } from './resolveEntity';
import { useLookUps } from './useLookUps';

/** The waters, routes and places that an answer drew on, in its order. What the server doesn't know is left out. */
export const useFetchEntities = (contextInfo?: ChatContextInfo) => {
  const named = contextInfo?.waterbodies;
  const uuids = useMemo(() => [...new Set(named?.map(({ uuid }) => uuid))], [named]);
  const found = useLookUps(uuids, resolveEntity);
  return useMemo(() => {
    const entities = uuids.flatMap((uuid) => found.get(uuid) ?? []);
    return { entities, entitiesMap: mapOfEntities(entities), loading: found.size < uuids.length };
  }, [uuids, found]);
};
