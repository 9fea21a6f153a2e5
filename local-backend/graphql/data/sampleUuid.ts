/** The uuid of a sample record, the same at every start; each kind of record has two digits of its own. */
export const sampleUuid = (kind: string, number: number) =>
  `000000${kind}-0000-4000-a000-${String(number).padStart(12, '0')}`;
