export { ThumbText } from './ThumbText';
export { Toggle as default } from './Toggle';
