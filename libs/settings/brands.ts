/** What differs between the two brands, apart from colours and pictures. */
const brands = {
  tandrel: {
    name: 'Tandrel',
    short: 'TD',
    theme: 'Tandrel',
    supportEmail: 'support@tandrel.example',
  },
  quillmere: {
    name: 'Quillmere',
    short: 'QM',
    theme: 'Quillmere',
    supportEmail: 'support@quillmere.example',
  },
} as const;

export type BrandId = keyof typeof brands;
export const brandOf = (id: BrandId) => ({ id, ...brands[id] });
