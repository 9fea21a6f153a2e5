export const examples = {
  GET_SPECIES_CONTENT_BY_SPECIES: { species: 'Brown Trout' },
  GET_SPECIES_CONTENT_BY_SPECIES_AND_STATE: { species: 'Brown Trout', state: 'MT' },
};
