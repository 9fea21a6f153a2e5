import { settings } from '@libs/settings';
import {
  EmptyStateCarousel,
  emptyJournalSlides,
  ImageCarousel,
  myWatersEmptyStateSlides,
} from '@libs/ui/media/EmptyStateCarouselIndex';
import { SnapImageCarousel } from '@libs/ui/media/ImageCarouselIndex';
import { useImageViewer } from '@libs/ui/media/useImageViewer';
import { useFullscreenOverlay } from '@libs/ui/sheets/FullscreenOverlayProvider';
import { Button, MaterialIcon } from '@libs/ui/UiKit';
import { useState } from 'react';
import { View } from 'react-native';

import { type GalleryArea, Specimen } from './Specimen';

const picture = (name: string) => `${settings.backend}/pictures/${name}.png`;

const photos = [
  {
    uri: picture('river'),
    caption: 'Low water below the bridge, with the gravel bar dry and room to land a raft on either side.',
    attribution: 'Sample pictures',
    createdByUsername: 'river_rat',
    createdOn: '2026-06-05T12:00:00Z',
  },
  { uri: picture('catch-1'), createdOn: '2026-05-01T12:00:00Z' },
  { uri: picture('missing'), caption: 'A picture that is gone' },
  { uri: picture('catch-2') },
  { uri: picture('catch-3') },
  { uri: picture('catch-4') },
];

const Strip = () => {
  const [isLoading, setLoading] = useState(false);
  const load = () => {
    setLoading(true);
    setTimeout(() => setLoading(false), 200);
  };
  return (
    <View className="w-full gap-2">
      <ImageCarousel
        images={photos}
        loading={isLoading}
        limit={2}
        onContribute={load}
        contributeIcon={<MaterialIcon name="camera-alt" size={24} className="text-text-brand-02" />}
        viewMoreIcon={<MaterialIcon name="photo-library" size={32} color="white" />}
      />
    </View>
  );
};

const Photos = () => {
  const openViewer = useImageViewer();
  const [activeSlide, setActiveSlide] = useState(0);
  return (
    <View className="w-full">
      <SnapImageCarousel
        items={photos}
        activeSlide={activeSlide}
        setActiveSlide={setActiveSlide}
        onImagePress={() => openViewer({ images: photos, selected: activeSlide })}
      />
    </View>
  );
};

const Overlay = () => {
  const { showFullscreenOverlay, hideFullscreenOverlay } = useFullscreenOverlay();
  const show = (slides: typeof emptyJournalSlides) =>
    showFullscreenOverlay({
      content: (
        <EmptyStateCarousel
          slides={slides}
          completeButtonLabel="Start Your Journal"
          footerText="Start Your Journal"
          onComplete={hideFullscreenOverlay}
          onClose={hideFullscreenOverlay}
        />
      ),
    });
  return (
    <>
      <Button onPress={() => show(emptyJournalSlides)}>
        <Button.Text>Journal</Button.Text>
      </Button>
      <Button variant="subtle-01" onPress={() => show(myWatersEmptyStateSlides)}>
        <Button.Text>My Waters</Button.Text>
      </Button>
    </>
  );
};

const Content = () => (
  <>
    <Specimen name="ImageCarousel">
      <Strip />
    </Specimen>
    <Specimen name="SnapImageCarousel">
      <Photos />
    </Specimen>
    <Specimen name="EmptyStateCarousel in the full-screen overlay">
      <Overlay />
    </Specimen>
  </>
);

export const media: GalleryArea = { title: 'Media', Content };
