import { useQuery } from '@apollo/client/react';
import { ampli } from '@libs/data-access/ampli';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import { createStack } from '@libs/ui/navigation/createStack';
import { type Routes, useParams } from '@libs/ui/navigation/routes';
import { useRef } from 'react';

import { CommentsContainer, ShowAllCommentsScreen } from '@/community';
import type { PassedWater } from '@/waters/model/routes';

import { RiverDetailView, type Variant } from './RiverDetailView';

const Stack = createStack<{ Detail: undefined } & Pick<Routes, 'Comments' | 'ShowAllComments'>>();

const RiverDetailContainer = ({ water, variant }: { water: PassedWater; variant: Variant }) => {
  const id = String(water.id);
  const { data, loading, error, refetch } = useQuery(FETCH_WATER, { variables: { id } });
  const isRead = useRef(false);
  const countAsRead = () => {
    if (!isRead.current)
      ampli.waterbodyDetailViewedComplete({ waterbody_id: id, waterbody_name: water.name });
    isRead.current = true;
  };
  return (
    <RiverDetailView
      water={data?.bodyOfWater ?? { ...water, id }}
      request={{ loading, error, retry: () => void refetch() }}
      variant={variant}
      onEndReached={countAsRead}
    />
  );
};

/** A whole page about the route's `water`, with its comments' screens. */
export const RiverDetailNavigator = ({ variant = 'explore' }: { variant?: Variant }) => {
  const { water } = useParams<'RiverDetail'>();
  return (
    <Stack.Navigator initialRouteName="Detail" screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Detail">
        {() => <RiverDetailContainer key={water.id} water={water} variant={variant} />}
      </Stack.Screen>
      <Stack.Screen name="Comments" getComponent={() => CommentsContainer} />
      {variant === 'explore' && (
        <Stack.Screen name="ShowAllComments" getComponent={() => ShowAllCommentsScreen} />
      )}
    </Stack.Navigator>
  );
};

export const ProfileRiverDetailNavigator = () => <RiverDetailNavigator variant="profile" />;
