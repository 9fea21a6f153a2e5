/** The backend's words for a token that is missing, expired or revoked. */
const REFUSAL = 'User is not logged in or token is invalid';

/** Whether the server wants the user to sign in again. */
export const isSessionRefused = (errors?: readonly { message: string }[]) =>
  !!errors?.some(({ message }) => message.includes(REFUSAL));
