interface Part {
  limit?: number | null;
  offset?: number | null;
}

export const part = <T>(items: T[], { limit, offset }: Part): T[] => {
  const start = Math.max(0, offset ?? 0);
  return items.slice(start, start + Math.max(0, limit ?? 20));
};

/** With what a list needs to ask for the next page. */
export const page = <T>(items: T[], { limit, offset }: Part) => {
  const shown = part(items, { limit, offset });
  return {
    items: shown,
    totalCount: items.length,
    hasMore: shown.length > 0 && Math.max(0, offset ?? 0) + shown.length < items.length,
  };
};
