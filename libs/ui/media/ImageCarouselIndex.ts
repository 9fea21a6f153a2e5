export { FullWidthImage } from './FullWidthImage';
export { ImageCarouselDrawer } from './ImageCarouselDrawer';
export { ImageCarouselScreen } from './ImageCarouselScreen';
export { ImageCarouselSlide } from './ImageCarouselSlide';
export { SnapImageCarousel } from './SnapImageCarousel';
