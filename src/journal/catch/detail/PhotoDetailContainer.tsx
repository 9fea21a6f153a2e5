import { useQuery } from '@apollo/client/react';
import { PhotoByUuidDocument } from '@libs/data-access/generated/graphql';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { Button } from '@libs/ui/Button';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useEffect } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';

import { useGallery } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchParams } from '@/journal/catch/state/routes';
import { useBackOrToJournalList } from '@/journal/catch/state/useBackOrToJournalList';

import { PhotoDetail } from './PhotoDetail';

/** One catch. While it is open, it is the gallery's selected one. */
export const PhotoDetailContainer = () => {
  const { photoId = '', removeNavigation } = useCatchParams<'Detail'>() ?? {};
  const { setSelectedImage, setSelectedIds } = useGallery();
  const { colors } = useStyledTheme();
  const isOnline = useIsOnline();
  const leave = useBackOrToJournalList();
  const { data, loading, error, refetch } = useQuery(PhotoByUuidDocument, {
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
  const retry = () => void refetch();
  return (
    <View className="flex-1 items-center justify-center gap-4 p-6">
      {loading && isOnline ? (
        <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.primary} />
      ) : (
        <>
          {loading || error ? (
            <LoadNotice what="this entry" loading={loading} error={error} retry={retry} />
          ) : (
            <Text className="text-center font-secondary-700 text-16 text-text-neutral-01">
              No journal entry found
            </Text>
          )}
          <View>
            <Button variant="subtle-01" onPress={leave}>
              <Button.Text>Go Back to List</Button.Text>
            </Button>
          </View>
        </>
      )}
    </View>
  );
};
