/** A row of a form or of a record's details: a tile of its own, or a line in a box with others. */
export const rowLook = (inline: boolean) =>
  inline ? 'w-full px-1 py-2' : 'w-full rounded-lg bg-background-neutral-02 px-3 py-2.5';
