export { heightAt } from './heightAt';
export { tileQuery } from './tileQuery';
export { tileOf, vectorTile } from './vectorTile';
