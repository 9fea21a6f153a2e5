/** What volunteers observe at a river. The two programmes share all code, and differ in the records of `programmes`. */
export { ConservationDetailsScreen, ZuzIzodOrezedadDetailsScreen } from './details/detailsScreens';
export {
  ConservationObservationStack,
  type ObservationStackProps,
  ZuzIzodOrezedadStack,
} from './form/stacks';
export { ConservationListScreen, ZuzIzodOrezedadListScreen } from './list/listScreens';
export { ZuzadezaPartnerDrawerBlurb } from './list/ZuzadezaPartnerDrawerBlurb';
