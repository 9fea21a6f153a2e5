import { CombinedGraphQLErrors, LinkError } from '@apollo/client/errors';
import { errorText } from '@libs/data-access/client/errorText';
import { isOnline } from '@libs/platform/network/connectivity';

/** Every failure of the assistant. Its message is fit to be shown. */
export class ChatServiceError extends Error {
  override name = 'ChatServiceError';
  /** As in HTTP; 0 when the server wasn't reached. */
  readonly statusCode: number;
  readonly errorDetails?: string;

  constructor(statusCode: number, errorDetails?: string, message?: string) {
    super(message || `Chat service error: ${statusCode}`);
    this.statusCode = statusCode;
    this.errorDetails = errorDetails;
  }
}

export const notFoundError = () => new ChatServiceError(404, 'Not found', 'Conversation not found');
export const timeoutError = () =>
  new ChatServiceError(408, 'Polling timeout', 'Request timed out. Please try again.');
export const failedError = (reason: string | null) =>
  new ChatServiceError(500, reason || 'Chat request failed');

interface Wording {
  /** Goes on "Unable to": "fetch conversations". */
  unableTo: string;
  /** The server tells its refusals apart by a number in their text. */
  checksSession?: boolean;
  /** For a request about one conversation, which may be gone or somebody else's. */
  denied?: string;
}

const networkError = ({ unableTo }: Wording) =>
  new ChatServiceError(0, 'Network error', `Unable to ${unableTo}. Please check your internet connection.`);

export const toChatError = (error: unknown, wording: Wording) => {
  if (error instanceof ChatServiceError) return error;
  if (LinkError.is(error)) return networkError(wording);
  const first = CombinedGraphQLErrors.is(error) ? error.errors[0] : undefined;
  if (!first)
    return new ChatServiceError(500, 'Unknown error', errorText(error, 'An unexpected error occurred'));
  const { message, extensions } = first;
  if (wording.checksSession && message.includes('401'))
    return new ChatServiceError(401, 'Authentication required', 'User authentication is required');
  if (wording.denied && message.includes('403'))
    return new ChatServiceError(403, 'Access denied', wording.denied);
  if (wording.denied && message.includes('404')) return notFoundError();
  return new ChatServiceError(500, String(extensions?.code ?? 'GraphQL Error'), errorText(error));
};

/** Runs a request, and fails with nothing but a `ChatServiceError`. */
export const withChatErrors = async <Result>(wording: Wording, request: () => Promise<Result>) => {
  // It would wait for a signal, and the user with it.
  if (!isOnline()) throw networkError(wording);
  try {
    return await request();
  } catch (error) {
    throw toChatError(error, wording);
  }
};
