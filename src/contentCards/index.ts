export { BrazeContentCard, ContentCards } from './BrazeContentCard';
export { ContentCardFeedTypes, useBrazeContentCards } from './useBrazeContentCards';
