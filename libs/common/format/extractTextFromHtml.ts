const entities = { nbsp: ' ', amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'", apos: "'" };

/** Server texts for places that show plain text. */
export const extractTextFromHtml = (html: string | null | undefined) =>
  Object.entries(entities)
    .reduce(
      (text, [name, character]) => text.replaceAll(`&${name};`, character),
      (html ?? '').replace(/<[^>]*>/g, ''),
    )
    .trim();
