/** Those that contain the text, first those that begin with it. */
export const matchSuggestions = (text: string, suggestions: readonly string[], limit: number) => {
  const query = text.trim().toLowerCase();
  if (!query) return [];
  const starts = (suggestion: string) => suggestion.toLowerCase().startsWith(query);
  return suggestions
    .filter((suggestion) => suggestion?.toLowerCase().includes(query))
    .toSorted((a, b) => Number(starts(b)) - Number(starts(a)))
    .slice(0, limit);
};
