import { createContext } from 'react';

import type { ChatEntity, EntitiesMap } from '@/assistant/model/ChatEntity';

/** The places of the answer that is being drawn, and what a press on one does. */
export const EntityLinks = createContext<{ entitiesMap: EntitiesMap; open: (entity: ChatEntity) => void }>({
  entitiesMap: new Map(),
  open: () => undefined,
});
