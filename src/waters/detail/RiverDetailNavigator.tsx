import { useQuery } from '@apollo/client/react';
import { ampli } from '@libs/data-access/ampli';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import { createStack } from '@libs/ui/navigation/createStack';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';

import { CommentsContainer, ShowAllCommentsScreen } from '@/community';
import type { Water } from '@/waters/model/Water';

import { RiverDetailView, type Variant } from './RiverDetailView';

const Stack = createStack();

/** Any record of a water will do: it shows until the server's has come. */
type PassedWater = Omit<Water, 'id'> & { id: string | number };

const RiverDetailContainer = ({ water, variant }: { water: PassedWater; variant: Variant }) => {
  const id = String(water.id);
  const { data } = useQuery(FETCH_WATER, { variables: { id } });
  const isRead = useRef(false);
  const countAsRead = () => {
    if (!isRead.current)
      ampli.waterbodyDetailViewedComplete({ waterbody_id: id, waterbody_name: water.name });
    isRead.current = true;
  };
  return (
    <RiverDetailView
      water={data?.bodyOfWater ?? { ...water, id }}
      variant={variant}
      onEndReached={countAsRead}
    />
  );
};

/** A whole page about the route's `water`, with its comments' screens. */
export const RiverDetailNavigator = ({ variant = 'explore' }: { variant?: Variant }) => {
  const { water } = useRoute<RouteProp<{ RiverDetail: { water: PassedWater } }>>().params;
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
