import { ampli } from '@libs/data-access/ampli';
import { CachedImage } from '@libs/ui/display/CachedImage';
import type { ImageRecord } from '@libs/ui/display/normalizeImages';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { ContributeButton } from './ContributeButton';
import { StripPhoto } from './StripPhoto';
import { StripPlaceholder } from './StripPlaceholder';
import { useHeldLoading } from './useHeldLoading';
import { useImageViewer } from './useImageViewer';

const GAP = 8;

interface Props {
  images: readonly ImageRecord[];
  loading?: boolean;
  height?: number;
  /** The most photos that are shown; 0 for all. */
  limit?: number;
  /** Without it there is no button to contribute. */
  onContribute?: () => void;
  contributeIcon?: ReactNode;
  viewMoreIcon?: ReactNode;
  renderImageOverlay?: () => ReactNode;
  /** Just before the photos open on the full screen. */
  onBeforeNavigate?: () => void;
}

/** The strip of wide photos at the top of a drawer. */
export const ImageCarousel = ({
  images,
  loading = false,
  height = 200,
  limit = 0,
  onContribute,
  contributeIcon,
  viewMoreIcon,
  renderImageOverlay,
  onBeforeNavigate,
}: Props) => {
  const openViewer = useImageViewer();
  const isPlaceholderShown = useHeldLoading(loading);
  const width = (height * 16) / 9;
  const isCut = limit > 0 && images.length > limit;
  const shown = isCut ? images.slice(0, limit) : images;
  const button = { onContribute, contributeIcon, buttonWidth: width / 2 };

  const open = () => {
    onBeforeNavigate?.();
    openViewer({ images, selected: 0 });
    ampli.waterbodyDetailImageViewed();
  };

  if (isPlaceholderShown) {
    return (
      <View className="flex-row gap-4 overflow-hidden px-4" style={{ height }}>
        <StripPlaceholder width={width} height={height} isPulsing={loading} />
        {onContribute && <ContributeButton {...button} buttonHeight={height} />}
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ height, flexGrow: 0 }}
      contentContainerStyle={{ paddingHorizontal: GAP * 2, gap: GAP * 2 }}
    >
      {shown.map((image, index) => (
        <Pressable
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`Photo ${index + 1} of ${images.length}`}
          onPress={open}
          className="overflow-hidden rounded-xl bg-background-neutral-03 active:opacity-80"
          style={{ width, height }}
        >
          <StripPhoto uri={image.uri} />
          {renderImageOverlay && (
            <View pointerEvents="none" style={StyleSheet.absoluteFill}>
              {renderImageOverlay()}
            </View>
          )}
        </Pressable>
      ))}
      {(isCut || onContribute) && (
        <View style={{ width: width / 2, height, gap: GAP }}>
          {isCut && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="More photos"
              onPress={open}
              className="flex-1 items-center justify-center gap-1 overflow-hidden rounded-xl bg-[#E5E5E5] active:opacity-80"
            >
              <CachedImage
                source={{ uri: images.at(-1)?.uri ?? undefined }}
                contentFit="cover"
                blurRadius={3}
                // A blur fades at its edges.
                style={{ position: 'absolute', inset: -8 }}
              />
              <View style={[StyleSheet.absoluteFill, { backgroundColor: 'rgba(0, 0, 0, 0.15)' }]} />
              {viewMoreIcon}
              <Text className="text-center font-secondary-600 text-15 text-[#FFFFFF]">More photos</Text>
            </Pressable>
          )}
          {onContribute && <ContributeButton {...button} buttonHeight={height} flex={isCut} />}
        </View>
      )}
    </ScrollView>
  );
};
