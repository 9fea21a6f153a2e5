export { PhotoSubmissionsProvider } from './photos/PhotoSubmissions';
export { waterDrawers } from './waterDrawers';
