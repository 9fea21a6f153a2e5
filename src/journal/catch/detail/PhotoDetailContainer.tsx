import { useQuery } from '@apollo/client/react';
import { PhotoByUuidDocument } from '@libs/data-access/generated/graphql';
import { Button } from '@libs/ui/Button';
import { Awaited } from '@libs/ui/display/Awaited';
import { useEffect } from 'react';
import { Text, View } from 'react-native';

import { useGallery } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchParams } from '@/journal/catch/state/routes';
import { useBackOrToJournalList } from '@/journal/catch/state/useBackOrToJournalList';

import { PhotoDetail } from './PhotoDetail';

/** One catch. While it is open, it is the gallery's selected one. */
export const PhotoDetailContainer = () => {
  const { photoId = '', removeNavigation } = useCatchParams<'Detail'>() ?? {};
  const { setSelectedImage, setSelectedIds } = useGallery();
  const leave = useBackOrToJournalList();
  const { data, ...query } = useQuery(PhotoByUuidDocument, {
    variables: { uuid: photoId },
    skip: !photoId,
  });
  const fish = data?.photoByUuid?.uuid === photoId ? data.photoByUuid : undefined;

  useEffect(() => {
    if (!fish) return undefined;
    setSelectedImage(fish);
    setSelectedIds([fish.uuid]);
    return () => {
      setSelectedImage((now) => (now?.uuid === fish.uuid ? undefined : now));
      setSelectedIds([]);
    };
  }, [fish, setSelectedImage, setSelectedIds]);

  if (fish) return <PhotoDetail image={fish} removeNavigation={removeNavigation} />;
  return (
    <View className="flex-1 p-6">
      <Awaited
        what="this entry"
        query={query}
        action={
          <Button variant="subtle-01" onPress={leave}>
            <Button.Text>Go Back to List</Button.Text>
          </Button>
        }
      >
        <Text className="pb-4 text-center font-secondary-700 text-16 text-text-neutral-01">
          No journal entry found
        </Text>
      </Awaited>
    </View>
  );
};
