export { tileQuery } from './tileQuery';
export { tileOf, vectorTile } from './vectorTile';
