import { ampli } from '@libs/data-access/ampli';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';

export interface ProfileLink {
  uuid: string;
  /** What the caller knows already shows until the profile has come. */
  prefetchedName?: string | null;
  prefetchedAvatarUrl?: string | null;
}

/** Opens another user's profile in the nearest stack that has it. `source` tells analytics from where. */
export const navigateToProfile = (
  navigation: Pick<NavigationProp<ParamListBase>, 'navigate'>,
  link: ProfileLink,
  source: string,
) => {
  ampli.publicProfileTapped({ nav_source: source });
  navigation.navigate('PublicProfile', { ...link, source });
};
