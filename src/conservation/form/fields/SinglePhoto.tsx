import { CachedImage } from '@libs/ui/display/CachedImage';
import { NoPhotosView } from '@libs/ui/forms/NoPhotosView';
import { IonIcon } from '@libs/ui/icons';
import { Pressable, View } from 'react-native';

import { useObservationForm, useValue } from '@/conservation/form/state/ObservationForm';
import { pickObservationPhoto } from '@/conservation/form/state/pickObservationPhoto';
import { placeValues } from '@/conservation/model/formValues';

import { Note } from './texts';

/** The one photo of the one-page form. It moves the observation to where it was taken, unless the place is fixed. */
export const SinglePhoto = () => {
  const { params, organization, isEditing, set } = useObservationForm();
  const [image] = useValue('images');

  const add = async (isCamera: boolean) => {
    const photo = await pickObservationPhoto(isCamera, organization);
    if (!photo) return;
    set({ images: [{ uri: photo.uri }] });
    if (photo.place && !params.coordinates) set(placeValues([photo.place.longitude, photo.place.latitude]));
  };

  if (!image)
    return isEditing ? (
      <Note>No visuals uploaded</Note>
    ) : (
      <NoPhotosView handleGallery={() => void add(false)} handleCamera={() => void add(true)} />
    );
  return (
    <View>
      <CachedImage
        source={image.uri}
        accessibilityLabel="Photo"
        contentFit="cover"
        style={{ width: '100%', height: 200, borderRadius: 8 }}
      />
      {!isEditing && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Remove image."
          hitSlop={8}
          onPress={() => set({ images: [] })}
          className="absolute top-2 right-2 size-8 items-center justify-center rounded-full bg-black/70 active:opacity-70"
        >
          <IonIcon name="close" size={20} color="#FFF" />
        </Pressable>
      )}
    </View>
  );
};
