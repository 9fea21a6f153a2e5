export { CommunityFeedbackComment } from './community/CommunityFeedbackComment';
export { PhotoSubmissionsProvider } from './photos/PhotoSubmissions';
export { useSpeciesList } from './species/useSpeciesList';
export { waterDrawers } from './waterDrawers';
