type Visibilities = Partial<Record<string, boolean>>;

/** Names what is shown of a group of switches, or tells that nothing is. */
export const getSummary = <Option extends { label: string }>(
  visibilities: Visibilities,
  options: readonly Option[],
  key: keyof Option | 'name' = 'name',
) => {
  const active = options.filter((option) => visibilities[String(option[key as keyof Option] ?? '')] === true);
  return active.length ? active.map(({ label }) => label).join(', ') : `0 of ${options.length}`;
};

export const getActiveCount = (entries: [name: string, value: unknown][]) =>
  entries.filter(([, value]) => value).length;
