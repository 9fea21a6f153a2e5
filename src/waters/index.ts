export { ShowAllCommentsScreen } from './community/ShowAllCommentsScreen';
export { PhotoSubmissionsProvider } from './photos/PhotoSubmissions';
export { useSpeciesList } from './species/useSpeciesList';
export { waterDrawers } from './waterDrawers';
