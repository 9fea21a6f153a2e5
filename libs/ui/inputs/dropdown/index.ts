export { Dropdown as default } from './Dropdown';
