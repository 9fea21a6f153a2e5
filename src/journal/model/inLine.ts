// Contexts that put a request in line with the journalled writes of its records. When the signal returns, both
// leave together: a long list that the server read first would arrive last, and undo what was written meanwhile.

export const inLineWithTrips = { serializationKey: 'JOURNAL_ENTRY' };
export const inLineWithCatches = { serializationKey: 'JOURNAL' };
