/** Finding waters, places, gauges and species. Records and pure logic stand in `model`. */
export { BasicSearchList } from './bar/BasicSearchList';
export { SearchBar } from './bar/SearchBar';
export { SearchBarResult } from './bar/SearchBarResult';
export { formatCoordinateSuggestion, parseCoordinateInput } from './model/coordinateInput';
export { calculateSimilarity } from './model/mergeResults';
export { FlowStationSearchView } from './pickers/FlowStationSearchView';
export { HydrologySearchView } from './pickers/HydrologySearchView';
export { ItemIcon } from './pickers/ItemIcon';
export { SpeciesSearchView } from './pickers/SpeciesSearchView';
export { SearchInputBar } from './pickers/SearchInputBar';
export { ResultRow, ResultTexts } from './results/ResultRow';
export { SearchNotice } from './results/SearchNotice';
export { SearchResult } from './results/SearchResult';
export { SearchView } from './results/SearchView';
export { searchAround, useIndexSearch } from './state/useIndexSearch';
export { useRecentSearchTerms } from './state/useRecentSearchTerms';
export { useFreshSearchQuery, useWaterSearch, WaterSearchContext } from './state/WaterSearchContext';
export { WaterSearchProvider } from './state/WaterSearchProvider';
export { SearchMap } from './overlay/SearchMap';
export { SearchHeader } from './screen/SearchHeader';
export {
  WaterSearchContainer,
  WaterSearchContainer as WaterSearchScreen,
} from './screen/WaterSearchContainer';
