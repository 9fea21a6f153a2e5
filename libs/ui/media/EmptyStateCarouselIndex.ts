export { EmptyStateCarousel } from './EmptyStateCarousel';
export { emptyJournalSlides } from './emptyJournalSlides';
export { ImageCarousel } from './ImageCarousel';
export { myWatersEmptyStateSlides } from './myWatersEmptyStateSlides';
