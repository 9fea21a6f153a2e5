import type { StackNavigation } from '@libs/ui/navigation/routes';

import type { SearchParams } from '@/search/model/routes';

/** What the stack gives the search's screen and its header. */
export interface SearchRouteProps {
  navigation: Pick<StackNavigation, 'goBack' | 'isFocused' | 'popTo'>;
  route: { params?: SearchParams };
}
