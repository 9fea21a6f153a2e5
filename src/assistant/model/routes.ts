import type { Nested } from '@libs/ui/navigation/routes';

import type { ChatContextInfo, Source } from './messages';

export type CastwiseRoutes = {
  CastwiseHome: undefined;
  /** A question to send at once, or a conversation to go on with; with neither it is a new one. */
  CastwiseChat: { initialMessage?: string; conversationId?: string } | undefined;
  CastwiseHistory: undefined;
  CastwiseSources: { sources: Source[] };
  CastwisePlaces: Omit<ChatContextInfo, 'sources'>;
};

declare global {
  interface AppRoutes extends CastwiseRoutes {
    Castwise: Nested<CastwiseRoutes>;
  }
}
