/** Where waters can be searched, in the order of their chips. */
export const searchCountries = [
  { code: 'US', flag: '🇺🇸', label: 'USA' },
  { code: 'CA', flag: '🇨🇦', label: 'Canada' },
  { code: 'IE', flag: '🇮🇪', label: 'Ireland' },
  { code: 'GB', flag: '🇬🇧', label: 'UK' },
  { code: 'AU', flag: '🇦🇺', label: 'Australia' },
  { code: 'NZ', flag: '🇳🇿', label: 'NZ' },
  { code: 'ZA', flag: '🇿🇦', label: 'South Africa' },
  { code: 'NL', flag: '🇳🇱', label: 'Netherlands' },
  { code: 'CL', flag: '🇨🇱', label: 'Chile' },
  { code: 'AR', flag: '🇦🇷', label: 'Argentina' },
  { code: 'BR', flag: '🇧🇷', label: 'Brazil' },
];

/** The first of the codes that can be searched. */
export const firstSearchCountry = (...codes: (string | null | undefined)[]) =>
  codes.find((wanted) => searchCountries.some(({ code }) => code === wanted)) ?? 'US';
