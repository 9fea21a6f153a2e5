export interface SearchParams {
  /** Where the search was opened. */
  prevScreen?: 'Map' | 'List';
}

declare global {
  interface AppRoutes {
    Search: SearchParams | undefined;
  }
}
