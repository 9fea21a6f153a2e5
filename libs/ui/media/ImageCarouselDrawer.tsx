import type { ImageRecord } from '@libs/ui/display/normalizeImages';
import { Drawer } from '@libs/ui/sheets/Drawer';
import { DrawerHandle } from '@libs/ui/sheets/DrawerHandle';
import { DrawerScrollView } from '@libs/ui/sheets/DrawerScrollView';
import type { SheetHandle } from '@libs/ui/sheets/SheetHandle';

import { PhotoCaption } from './PhotoCaption';

const snapPoints = ['30%'];

interface Props {
  image: ImageRecord;
  backgroundColor: string;
  setRef: (sheet: SheetHandle | null) => void;
}

/** All that is known of a photo, in full. */
export const ImageCarouselDrawer = ({ image, backgroundColor, setRef }: Props) => (
  <Drawer setRef={setRef} snapPoints={snapPoints} backgroundColor={backgroundColor}>
    <DrawerHandle />
    <DrawerScrollView style={{ backgroundColor }} contentContainerStyle={{ padding: 12, gap: 8 }}>
      <PhotoCaption image={image} />
    </DrawerScrollView>
  </Drawer>
);
