/*
 * Plays the assistant as a job the app has to poll for. createChat stores a request with a poll
 * count of zero and answers at once; pollChat raises the count, and once it has passed both
 * thresholds it makes the answer, records the exchange in a conversation and returns it. Requests
 * and conversations are kept per user, and every resolver of the queries and mutations goes
 * through signedIn first.
 */
import { randomUUID } from 'node:crypto';

import type { Resolvers } from '../../generated/resolvers';
import type { Context } from '../context';
import { type Answer, answerTo } from '../data/assistantAnswer';
import { chatRequests, type Conversation, conversations, exchange } from '../data/conversations';
import { timeOf } from '../data/dates';
import { part } from '../data/pages';
import type { User } from '../data/users';

/** The app tells these errors apart by their numbers. */
const signedIn = ({ user }: Context) => {
  if (!user) throw new Error('401 Sign in first');
  return user;
};

/**
 * Existence is checked before ownership, so an unknown uuid gives 404 and another user's
 * conversation gives 403.
 */
const ownConversation = (user: User, uuid: string) => {
  const conversation = conversations.find(uuid);
  if (!conversation) throw new Error('404 There is no such conversation');
  if (conversation.owner !== user.uuid) throw new Error("403 This is somebody else's conversation");
  return conversation;
};

/**
 * Renames the stored uuid and owner to the names the API uses; the other fields pass unchanged.
 */
const metadata = ({ uuid, owner, ...rest }: Conversation) => ({
  ...rest,
  conversationId: uuid,
  userId: owner,
});

/** Adds a question and its answer to their conversation, which may begin with them. */
const record = (user: User, question: string, answer: Answer, conversationId?: string | null) => {
  // One moment serves both dates, so a new conversation has equal createdAt and lastUpdatedAt.
  const lastUpdatedAt = new Date().toISOString();
  // An id that is not among the user's own conversations starts a new one with a fresh uuid.
  // Otherwise uuid, title and createdAt stay, and the exchange goes after the earlier messages.
  const known = conversations.findOwn(user, conversationId ?? '');
  return conversations.put({
    uuid: known?.uuid ?? randomUUID(),
    owner: user.uuid,
    title: known?.title ?? question.slice(0, 60),
    createdAt: known?.createdAt ?? lastUpdatedAt,
    lastUpdatedAt,
    messages: [...(known?.messages ?? []), ...exchange(question, answer)],
  }).uuid;
};

/** How often a request is asked for before it is known, and before its answer is ready. */
const KNOWN = 1;
/**
 * With KNOWN at 1, the first poll says NOT_FOUND, the second THINKING, and the third can complete.
 */
const READY = 2;

export const assistant: Resolvers = {
  Query: {
    conversations(_, { limit }, context) {
      const mine = conversations
        .of(signedIn(context))
        .toSorted((a, b) => timeOf(b.lastUpdatedAt) - timeOf(a.lastUpdatedAt));
      return part(mine, { limit }).map(metadata);
    },
    conversation(_, { conversationId }, context) {
      const conversation = ownConversation(signedIn(context), conversationId);
      return { metadata: metadata(conversation), messages: conversation.messages };
    },
    pollChat(_, { clientRequestId }, context) {
      const user = signedIn(context);
      const request = chatRequests.findOwn(user, clientRequestId);
      if (!request) return { status: 'NOT_FOUND' };
      const polls = request.polls + 1;
      // Stored before any of the early returns below, or the count would never get past the
      // thresholds.
      chatRequests.change(user, clientRequestId, { polls });
      if (polls <= KNOWN) return { status: 'NOT_FOUND' };
      if (polls <= READY) return { status: 'THINKING' };
      const { question, position } = request;
      // These words let tests and developers see a failure and a time-out.
      if (/\bsilence\b/i.test(question)) return { status: 'THINKING' };
      // Tested after the word for a time-out, so a question with both words keeps thinking.
      if (/\bfail\b/i.test(question))
        return { status: 'FAILED', message: 'The assistant could not answer this.' };
      let { answer, conversationId } = request;
      // The answer is made once and stored with its conversation. Later polls return the same one;
      // without this, each would add the exchange to the conversation again.
      if (!answer) {
        answer = answerTo(question, position);
        conversationId = record(user, question, answer, conversationId);
        chatRequests.change(user, clientRequestId, { answer, conversationId });
      }
      return {
        status: 'COMPLETED',
        assistantMessage: answer.content,
        conversationId,
        contextInfo: answer.contextInfo,
      };
    },
  },
  ChatContextInfo: {
    // The sample pages stand on this backend.
    searchResults: (info, _, { origin }) =>
      (info as Answer['contextInfo']).searchResults?.map((path) => path && origin + path),
  },
  Mutation: {
    createChat(_, { clientRequestId, userMessage, conversationId, latitude, longitude }, context) {
      const user = signedIn(context);
      // Refuses a foreign or unknown conversation now, before a request is stored that would later
      // be answered into it.
      if (conversationId) ownConversation(user, conversationId);
      // Longitude comes first, as in GeoJSON. The test is against null, so a coordinate of 0 still
      // counts.
      const position = latitude != null && longitude != null ? [longitude, latitude] : undefined;
      // A repeated send with the same clientRequestId leaves the first request alone, along with
      // its poll count and any answer.
      if (!chatRequests.findOwn(user, clientRequestId))
        chatRequests.save(
          user,
          { uuid: clientRequestId, question: userMessage, position, conversationId },
          { polls: 0 },
        );
      return { message: 'Accepted', apiGatewayRequestId: randomUUID() };
    },
    deleteConversation(_, { conversationId }, context) {
      const user = signedIn(context);
      ownConversation(user, conversationId);
      conversations.remove(user, conversationId);
      return true;
    },
    submitAiFeedback(_, { conversationId }, context) {
      // Feedback is not stored; the call is there to refuse it for conversations the user doesn't
      // own.
      ownConversation(signedIn(context), conversationId);
      return true;
    },
  },
};
