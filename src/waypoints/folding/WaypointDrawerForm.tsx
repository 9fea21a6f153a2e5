import { pickPhotosFromLibrary, takeFormPhoto } from '@libs/common/app/pickFormPhotos';
import { DividerSmall } from '@libs/ui/display/Dividers';
import { PhotoPreview, PhotoSources } from '@libs/ui/forms/singlePhoto';
import { DrawerScrollView } from '@libs/ui/sheets/DrawerScrollView';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type ScrollView, type TextInput, View } from 'react-native';

import { useMapStore } from '@/map/state/MapContext';
import { NameField, NotesField } from '@/waypoints/form/fields';
import { useWaypointEditForm, type WaypointFormProps } from '@/waypoints/form/useWaypointEditForm';
import { ColorSwatches } from '@/waypoints/form/WaypointColorSelector';
import { changeForm } from '@/waypoints/model/waypointForm';

import { Section, TypeButtons } from './parts';

const keepFirst = ([photo]: { uri: string }[]) =>
  photo && changeForm({ imageChange: true, imageUri: photo.uri });

/** The simple form: name, type, colour, one photo and notes. No screen shows it: the map has `WaypointEditDrawer`. */
export const WaypointDrawerForm = ({ opening, waypoint }: WaypointFormProps) => {
  const { setSelectedWaypointIcon } = useMapStore().getState();
  const { formData, type, color, icons, onColorSelect } = useWaypointEditForm({
    opening,
    waypoint,
    isTandrelMode: false,
    initialWaypointFormData: { submitForUgc: false, images: [], imageUri: waypoint?.photo ?? '' },
  });

  const scroll = useRef<ScrollView>(null);
  const notes = useRef<TextInput>(null);
  const [hasKeyboard, setHasKeyboard] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => {
        setHasKeyboard(true);
        // Once the sheet has made room.
        if (notes.current?.isFocused()) setTimeout(() => scroll.current?.scrollToEnd(), 250);
      }),
      Keyboard.addListener('keyboardDidHide', () => setHasKeyboard(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  return (
    <DrawerScrollView ref={scroll as never} keyboardShouldPersistTaps="handled">
      <View className="gap-3" style={{ paddingBottom: hasKeyboard ? 170 : 120 }}>
        <NameField next={notes} />
        <Section title="Icon">
          <TypeButtons
            icons={icons}
            selected={type}
            onSelect={setSelectedWaypointIcon}
            moreText="View More Icons"
          />
        </Section>
        <Section title="Color">
          <ColorSwatches selectedColor={color} onSelect={onColorSelect} />
        </Section>
        <Section title="Add Visuals">
          <PhotoSources
            cameraLabel="Tap to take a photo to add to your waypoint."
            galleryLabel="Tap to add a photo from your gallery to your waypoint."
            onTakePhoto={() => void takeFormPhoto().then(keepFirst)}
            onAddImage={() => void pickPhotosFromLibrary({ maxFiles: 1, quality: 0.8 }).then(keepFirst)}
          />
          {!!formData.imageUri && (
            <PhotoPreview
              uri={formData.imageUri}
              label="Waypoint photo"
              removeLabel="Close"
              onRemove={() => changeForm({ imageChange: true, imageUri: '' })}
            />
          )}
        </Section>
        <DividerSmall />
        <NotesField inputRef={notes} multiline={false} placeholder="Notes" returnKeyType="done" />
      </View>
    </DrawerScrollView>
  );
};
