/** What shows recorded data. */
export { ActionBanner } from './ActionBanner';
export { FadeToRight } from './FadeToRight';
export { ImageHeader } from './ImageHeader';
export { ImageLoadingPlaceholder } from './ImageLoadingPlaceholder';
export { ImagePlaceholder } from './ImagePlaceholder';
export { Label, LabeledRowDisplay } from './LabeledRowDisplay';
export { MultilineDisplay } from './MultilineDisplay';
export { normalizeImages } from './normalizeImages';
export { SectionBackdrop } from './SectionBackdrop';
export { SectionSubtitle, SectionTitle } from './SectionTitles';
export { ApprovedTag, PendingTag, RejectedTag } from './StatusTag';
export { Tag } from './Tag';
export { TimelineFlatList } from './TimelineFlatList';
