/** The smaller buttons. The app's `Button` is another one: see `@libs/ui/Button`. */
export { AnimatedTagButton } from './AnimatedTagButton';
export { FilledButton } from './FilledButton';
export { MapThumbnailButton } from './MapThumbnailButton';
export { PlainButton as Button } from './PlainButton';
export { QuickActionButton } from './QuickActionButton';
export { QuickActionButtonList, type QuickActionButtonProps } from './QuickActionButtonList';
export { SaveButton } from './SaveButton';
export { TagButton } from './TagButton';
