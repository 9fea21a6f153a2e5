export { askBefore } from '@libs/common/app/askBefore';
