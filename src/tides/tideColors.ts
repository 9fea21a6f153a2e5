/** The cards of a tide station look the same in both schemes. */
export const tideColors = {
  high: '#27d17c',
  low: '#f5576c',
  water: '#0E7C95',
  deepWater: '#0A6677',
  now: '#FA6923',
};
