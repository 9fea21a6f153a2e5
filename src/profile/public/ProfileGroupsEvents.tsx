import { formatDateAs } from '@libs/common/format/dates';
import { AvatarDisplay } from '@libs/ui/display/AvatarDisplay';
import { RowCard } from '@libs/ui/display/RowCard';
import type { Destination } from '@libs/ui/navigation/routes';
import { Titled } from '@libs/ui/sections/Titled';
import { Pressable, Text } from 'react-native';

import { useOwnGroupsAndEvents } from '@/profile/data/ownRecords';
import { Hint } from '@/profile/parts/Page';

interface Props {
  /** Missing for whom there is no community. */
  onOpen?: (...destination: Destination<TabScreens['Community']>) => void;
}

/** The groups and coming events of the signed-in user. */
export const ProfileGroupsEvents = ({ onOpen }: Props) => {
  const { groups, events } = useOwnGroupsAndEvents();
  return (
    <>
      {!!groups?.items.length && (
        <Titled title="Groups">
          <RowCard>
            {groups.items.map(({ uuid, name, memberCount }) => (
              <Pressable
                key={uuid}
                accessibilityRole="button"
                accessibilityLabel={`View group ${name}`}
                disabled={!onOpen}
                className="flex-row items-center gap-3 px-4 py-3 active:opacity-70"
                onPress={() => onOpen?.('GroupDetail', { groupUuid: uuid })}
              >
                <AvatarDisplay firstName={name} size={32} />
                <Text numberOfLines={1} className="flex-1 font-secondary-600 text-16 text-text-neutral-01">
                  {name}
                </Text>
                {memberCount != null && <Hint>{memberCount} members</Hint>}
              </Pressable>
            ))}
          </RowCard>
        </Titled>
      )}
      {!!events?.items.length && (
        <Titled title="Upcoming Events">
          <RowCard>
            {events.items.map(({ uuid, title, startTime }) => (
              <Pressable
                key={uuid}
                accessibilityRole="button"
                accessibilityLabel={`View event ${title}`}
                disabled={!onOpen}
                className="gap-0.5 px-4 py-3 active:opacity-70"
                onPress={() => onOpen?.('EventDetail', { eventUuid: uuid })}
              >
                <Text numberOfLines={1} className="font-secondary-600 text-16 text-text-neutral-01">
                  {title}
                </Text>
                <Hint>{formatDateAs(startTime, 'EEE, MMM d')}</Hint>
              </Pressable>
            ))}
          </RowCard>
        </Titled>
      )}
    </>
  );
};
