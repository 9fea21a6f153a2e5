import { counted } from '@libs/common/format/texts';
import { AnimatedHeart } from '@libs/ui/buttons/AnimatedHeart';
import { FullWidthButton } from '@libs/ui/buttons/FullWidthButton';
import { IonIcon } from '@libs/ui/icons';
import { ActionModal } from '@libs/ui/modals/ActionModal';
import { Drawer } from '@libs/ui/sheets/Drawer';
import { DrawerBackdrop } from '@libs/ui/sheets/DrawerBackdrop';
import { DrawerHandle } from '@libs/ui/sheets/DrawerHandle';
import { DrawerScrollView } from '@libs/ui/sheets/DrawerScrollView';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useContext, useMemo, useState } from 'react';
import { Text, useWindowDimensions } from 'react-native';

import type { Catch } from '@/journal/model/catches';

import { useGallery } from './state/JournalGalleryProvider';

/** What the four rows need, on a small phone too. */
const LEAST_HEIGHT = 240;
const floating = { borderRadius: 24, overflow: 'hidden' } as const;
const rows = { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 24 } as const;
const label = 'font-secondary-700 text-md text-text-neutral-01';

const PhotoDetailMore = ({ fish }: { fish: Catch }) => {
  const { closeActions, handleEdit, handlePhotoFavorite, handleShare, handleDelete } = useGallery();
  const colors = useThemeColors();
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;
  const { height } = useWindowDimensions();
  const snapPoints = useMemo(() => [Math.max(0.32 * height, LEAST_HEIGHT)], [height]);
  const [isAsking, setAsking] = useState(false);
  const thenClose = (action: () => unknown) => () => {
    action();
    closeActions();
  };
  const color = colors['icon-neutral-02'];
  const favorite = fish.isFavorite ? 'Unfavorite' : 'Favorite';
  return (
    <>
      <Drawer
        detached
        index={0}
        snapPoints={snapPoints}
        bottomInset={tabBar + 16}
        showClose={false}
        style={floating}
        renderBackdrop={DrawerBackdrop}
        onLeave={closeActions}
        onClose={closeActions}
      >
        <DrawerHandle />
        <DrawerScrollView contentContainerStyle={rows}>
          <FullWidthButton
            accessibilityLabel="Edit entry."
            icon={<IonIcon name="pencil" size={24} color={color} />}
            onPress={thenClose(() => handleEdit(fish))}
          >
            <Text className={label}>Edit</Text>
          </FullWidthButton>
          <FullWidthButton
            accessibilityLabel={`${favorite} entry.`}
            icon={
              <AnimatedHeart isFavorite={fish.isFavorite} size={24} fillColor={color} outlineColor={color} />
            }
            onPress={thenClose(() => handlePhotoFavorite(!fish.isFavorite, fish.uuid))}
          >
            <Text className={label}>{favorite}</Text>
          </FullWidthButton>
          <FullWidthButton
            accessibilityLabel="Share entry."
            icon={<IonIcon name="share-outline" size={24} color={color} />}
            onPress={thenClose(() => handleShare(fish))}
          >
            <Text className={label}>Share</Text>
          </FullWidthButton>
          <FullWidthButton
            accessibilityLabel="Delete entry."
            icon={<IonIcon name="trash-outline" size={24} className="text-icon-danger-02" />}
            onPress={() => setAsking(true)}
          >
            <Text className="font-secondary-700 text-md text-text-danger-03">Delete</Text>
          </FullWidthButton>
        </DrawerScrollView>
      </Drawer>
      {isAsking && (
        <ActionModal
          headerText="Delete entry?"
          subHeaderText="This action is permanent. Are you sure you want to delete this entry?"
          closeText="Cancel"
          confirmText="Delete"
          handleClose={() => setAsking(false)}
          handleConfirm={thenClose(() => handleDelete(fish.uuid))}
        />
      )}
    </>
  );
};

/** What lies over any screen of the catch journal: a catch's actions, and the question before many are deleted. */
export const CatchOverlays = () => {
  const { areActionsOpen, selectedImage, showDeleteModal, deleteCount, reset, handleDelete } = useGallery();
  const colors = useThemeColors();
  const isFocused = useIsFocused();
  return (
    <>
      {isFocused && areActionsOpen && selectedImage && <PhotoDetailMore fish={selectedImage} />}
      {showDeleteModal && (
        <ActionModal
          headerText={`Delete ${counted(deleteCount, 'photo')}?`}
          closeText="Cancel"
          confirmText="Delete"
          confirmButtonColor={colors['background-danger-03']}
          handleClose={reset}
          handleConfirm={() => void handleDelete()}
        />
      )}
    </>
  );
};
