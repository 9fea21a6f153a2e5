export interface Source {
  title: string;
  url: string;
}

/** What an answer drew on. */
export interface ChatContextInfo {
  sources?: Source[];
  /** Waters, routes and places alike. */
  waterbodies?: { uuid: string; name?: string }[];
  /** By site number. */
  flowStations?: { id: string; name?: string }[];
  weatherCoordinates?: { lat: number; lng: number }[];
}

export interface ChatMessage {
  id: string;
  role: 'user' | 'assistant';
  /** Empty while an answer is being worked on. */
  content: string;
  timestamp: Date;
  status: 'sending' | 'sent' | 'error';
  contextInfo?: ChatContextInfo;
}

/** "COMPLETED", "FAILED" or "NOT_FOUND"; any other word tells of progress. */
export type ChatRequestStatus = string;

export interface ChatCompletion {
  status: 'COMPLETED';
  assistant_message: string;
  conversation_id: string;
  context_info?: {
    search_links: string[];
    /** Latitude first. */
    weather_coordinates: number[][];
    waterbody_uuids: string[];
    flow_station_ids: string[];
  };
}

export interface ConversationSummary {
  conversation_id: string;
  user_id: string | null;
  title: string | null;
  created_at: number | string | null;
  last_updated_at: number | string | null;
}

/** In words. The model forgets what lies beyond the second. */
export const warningLimit = 100_000;
export const hardLimit = 110_000;

export const getConversationWordCount = (messages: readonly ChatMessage[]) =>
  messages.reduce((sum, { content }) => sum + content.trim().split(/\s+/).length, 0);
