/** The journals. A brand has one of them in its tab: trips for paddlers, catches for anglers. */
export { WaterbodyAttachModal } from './trip/attach/WaterbodyAttachModal';
export { TripJournalProvider } from './trip/handOff/TripJournalProvider';
export { JournalNavigator } from './trip/JournalNavigator';
export { JournalFormStack, type JournalFormStackProps } from './catch/form/JournalFormStack';
export { CatchJournalNavigator } from './catch/CatchJournalNavigator';
export { PhotoFullScreenContainer } from './catch/detail/PhotoFullScreenContainer';
export { catchDrawers, catchesOnMap } from './catch/drawer/catchesOnMap';
export { JournalFilterProvider } from './catch/state/JournalFilterProvider';
export { JournalGalleryProvider } from './catch/state/JournalGalleryProvider';
export { AddEntryFAB } from './catch/list/AddEntryFAB';
export type { CatchRoutes } from './catch/state/routes';
export type { JournalRoutes } from './trip/types';
