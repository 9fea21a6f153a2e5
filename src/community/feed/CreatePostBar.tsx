import { navigateToDashboardJournal, navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { BottomButton } from '@libs/ui/forms/BottomBar';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { CreatePostSheet, type PostKind } from './CreatePostSheet';

/** Under the feed: leads to where each kind of post is made. */
export const CreatePostBar = () => {
  const navigation = useNavigation();
  const [isChoosing, setChoosing] = useState(false);
  const ways: Record<PostKind, () => void> = {
    place: () => navigation.navigate('CreatePlacePost'),
    hazard: () => navigateToDashboardMap({ deepLink: 'reportHazard' }),
    trip_new: () =>
      navigateToDashboardJournal({
        screen: 'JournalForm',
        params: { mode: 'create', entryPath: 'community_create_post' },
      }),
    trip_existing: () => navigateToDashboardJournal({ screen: 'JournalList' }),
  };
  return (
    <>
      <BottomButton label="Create a post" onPress={() => setChoosing(true)} />
      <CreatePostSheet
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        onSelect={(kind) => {
          setChoosing(false);
          ways[kind]();
        }}
      />
    </>
  );
};
