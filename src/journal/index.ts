/** The journals. A brand has one of them in its tab: trips for paddlers, catches for anglers. */
export { WaterbodyAttachModal } from './trip/attach/WaterbodyAttachModal';
export { TripJournalProvider } from './trip/handOff/TripJournalProvider';
export { JournalNavigator } from './trip/JournalNavigator';
export { JournalFormStack, type JournalFormStackProps } from './catch/form/JournalFormStack';
