import type { Position } from 'geojson';

import { Collection, type StoredRecord } from '../store';
import { type Answer, answerTo } from './assistantAnswer';
import { HOUR } from './dates';
import { sampleUuid } from './sampleUuid';
import { sampleUser } from './users';

interface Message extends Partial<Answer> {
  role?: 'user' | 'assistant';
}

/** Its uuid is what the API calls `conversationId`. */
export interface Conversation extends StoredRecord {
  title: string;
  createdAt: string;
  lastUpdatedAt: string;
  messages: (Message | null)[];
}

/** A message on its way, by the id that the phone gave it. */
interface ChatRequest extends StoredRecord {
  question: string;
  position?: Position;
  conversationId?: string | null;
  polls: number;
  answer?: Answer;
}

const samples = [
  { title: 'Best time for the Gallatin', question: 'When should I paddle the Gallatin River?' },
  { title: 'Ennis Lake with kids', question: 'Is Ennis Lake good for children?' },
  { title: '', question: 'What is the Ruby River doing?' },
];

export const exchange = (question: string, answer: Answer): Message[] => [
  { role: 'user', content: question },
  { role: 'assistant', ...answer },
];

export const conversations = new Collection<Conversation>('conversation', () =>
  samples.map(({ title, question }, i) => {
    const time = Date.now() - (i * 50 + 2) * HOUR;
    return {
      uuid: sampleUuid('36', i + 1),
      owner: sampleUser().uuid,
      title,
      createdAt: new Date(time).toISOString(),
      lastUpdatedAt: i % 2 ? String(time) : new Date(time).toISOString(),
      messages: [...exchange(question, answerTo(question)), null, { content: 'Thanks!' }],
    };
  }),
);

export const chatRequests = new Collection<ChatRequest>('chat request');
