import type {
  ConversationHistoryQuery,
  ConversationsQuery,
  PollChatRequestQuery,
} from '@libs/data-access/generated/graphql';

import type { ChatCompletion, ChatContextInfo, ChatMessage, ConversationSummary, Source } from './messages';

export type PollResult = NonNullable<PollChatRequestQuery['pollChat']>;
export type Conversation = NonNullable<NonNullable<ConversationsQuery['conversations']>[number]>;
type ServerContext = NonNullable<PollResult['contextInfo']>;

export const withoutNulls = <Item>(list: readonly (Item | null)[] | null | undefined) =>
  (list ?? []).filter((item): item is Item => item !== null);

const filled = (list: (string | null)[] | null) => withoutNulls(list).filter(Boolean);

/** Nothing for what is no address. */
export const hostNameOf = (url: string) => {
  try {
    return new URL(url).hostname;
  } catch {
    return undefined;
  }
};

const sourceOf = (url: string): Source => ({ title: hostNameOf(url)?.replace('www.', '') ?? url, url });
export const sourcesOf = (links: (string | null)[] | null) => filled(links).map(sourceOf);

export const summaryOf = (conversation: Conversation): ConversationSummary => ({
  conversation_id: conversation.conversationId,
  user_id: conversation.userId,
  title: conversation.title,
  created_at: conversation.createdAt,
  last_updated_at: conversation.lastUpdatedAt,
});

export const completionOf = ({
  assistantMessage,
  conversationId,
  contextInfo,
}: PollResult): ChatCompletion => ({
  status: 'COMPLETED',
  assistant_message: assistantMessage ?? '',
  conversation_id: conversationId ?? '',
  context_info: contextInfo
    ? {
        search_links: withoutNulls(contextInfo.searchResults),
        weather_coordinates: withoutNulls(contextInfo.weatherCoordinates)
          .map((pair) => withoutNulls(pair))
          .filter((pair) => pair.length === 2),
        waterbody_uuids: withoutNulls(contextInfo.waterbodyUuids),
        flow_station_ids: withoutNulls(contextInfo.flowStationIds),
      }
    : undefined,
});

const positionOf = ([lat, lng]: (number | null)[]) => ({ lat: lat ?? 0, lng: lng ?? 0 });

export const contextOfCompletion = ({ context_info: info }: ChatCompletion): ChatContextInfo | undefined =>
  info && {
    sources: info.search_links.map(sourceOf),
    waterbodies: info.waterbody_uuids.map((uuid) => ({ uuid })),
    flowStations: info.flow_station_ids.map((id) => ({ id })),
    weatherCoordinates: info.weather_coordinates.map(positionOf),
  };

const contextOfStored = (info: ServerContext): ChatContextInfo => ({
  sources: sourcesOf(info.searchResults),
  waterbodies: filled(info.waterbodyUuids).map((uuid) => ({ uuid })),
  flowStations: filled(info.flowStationIds).map((id) => ({ id })),
  weatherCoordinates: withoutNulls(info.weatherCoordinates)
    .filter((pair) => pair.length >= 2)
    .map(positionOf),
});

export const messagesOfHistory = ({ conversation }: ConversationHistoryQuery) =>
  withoutNulls(conversation?.messages).map(({ role, content, contextInfo }, index): ChatMessage => ({
    id: `msg-${index}`,
    role: role === 'assistant' ? role : 'user',
    content: content ?? '',
    timestamp: new Date(),
    status: 'sent',
    contextInfo: contextInfo ? contextOfStored(contextInfo) : undefined,
  }));
