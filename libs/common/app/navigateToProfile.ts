import { formatDisplayName, type Names } from '@libs/common/format/texts';
import { ampli } from '@libs/data-access/ampli';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';

export interface ProfileLink {
  uuid: string;
  /** What the caller knows already shows until the profile has come. */
  prefetchedName?: string | null;
  prefetchedAvatarUrl?: string | null;
}

/** What a profile shows of a person until it has loaded. */
export const profileLinkOf = (
  person: Names & { uuid: string; avatarUrl?: string | null },
  unnamed = '',
): ProfileLink => ({
  uuid: person.uuid,
  prefetchedName: formatDisplayName(person, unnamed),
  prefetchedAvatarUrl: person.avatarUrl,
});

/** Opens another user's profile in the nearest stack that has it. `source` tells analytics from where. */
export const navigateToProfile = (
  navigation: Pick<NavigationProp<ParamListBase>, 'navigate'>,
  link: ProfileLink,
  source: string,
) => {
  ampli.publicProfileTapped({ nav_source: source });
  navigation.navigate('PublicProfile', { ...link, source });
};
