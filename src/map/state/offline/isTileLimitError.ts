const signs = ['beyond the maximum allowed', 'tile count limit', 'exceeds', '750 tiles'];

/** The map service refuses an area that is too large for all offline maps together; trying again doesn't help. */
export const isTileLimitError = (message: string) =>
  signs.some((sign) => message.toLowerCase().includes(sign));
