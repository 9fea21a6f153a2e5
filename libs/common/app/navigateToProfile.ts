import { formatDisplayName, type Names } from '@libs/common/format/texts';
import { ampli } from '@libs/data-access/ampli';
import type { StackNavigation } from '@libs/ui/navigation/routes';

interface ProfileLink {
  uuid: string;
  /** What the caller knows already shows until the profile has come. */
  prefetchedName?: string | null;
  prefetchedAvatarUrl?: string | null;
}

declare global {
  interface AppRoutes {
    /** `source`: from where it was opened, for analytics. */
    PublicProfile: ProfileLink & { source?: string };
  }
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
  navigation: Pick<StackNavigation, 'navigate'>,
  link: ProfileLink,
  source: string,
) => {
  ampli.publicProfileTapped({ nav_source: source });
  navigation.navigate('PublicProfile', { ...link, source });
};
