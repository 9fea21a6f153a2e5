import { ampli } from '@libs/data-access/ampli';
import type { AdsByPlacementQuery } from '@libs/data-access/generated/graphql';
import { SHOW_AD_PLACEMENTS } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { openLink } from '@libs/platform/links/links';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { useAdForPlacement } from './useAdForPlacement';
import { useAdVisibilityTracking } from './useAdVisibilityTracking';

const USUAL_SHAPE = 16 / 9;

type Ad = NonNullable<AdsByPlacementQuery['adsByPlacement']>[number];

const Notice = ({ children }: { children: string }) => (
  <Text className="mb-2 text-center font-secondary text-12 text-text-neutral-03">{children}</Text>
);

const Box = ({ children }: { children: string }) => (
  <View
    className="w-full items-center justify-center rounded-lg bg-background-neutral-02"
    style={{ aspectRatio: USUAL_SHAPE }}
  >
    <Text className="font-primary-700 text-16 text-text-neutral-02">{children}</Text>
  </View>
);

const ShownAd = ({ ad: { adId, amplitudeKey, imageUrl, linkUrl } }: { ad: Ad }) => {
  const view = useAdVisibilityTracking({ adId, amplitudeKey });
  const [shape, setShape] = useState(USUAL_SHAPE);
  const open = async () => {
    ampli.adClick({ ad_id: adId, ad_group_key: amplitudeKey });
    if (linkUrl && !(await openLink(linkUrl))) void showAlert('Error', 'Failed to open ad link');
  };
  return (
    <View
      ref={view}
      collapsable={false}
      accessibilityLabel={adId ? `Advertisement ${adId}` : 'Advertisement'}
    >
      <Pressable
        accessibilityRole="link"
        accessibilityLabel="Tap to view advertisement"
        onPress={() => void open()}
        className="active:opacity-80"
      >
        <Notice>This ad supports water access for all</Notice>
        {imageUrl ? (
          <CachedImage
            source={{ uri: imageUrl }}
            contentFit="contain"
            onLoad={({ source: { width, height } }) =>
              setShape(width && height ? width / height : USUAL_SHAPE)
            }
            style={{ width: '100%', aspectRatio: shape, borderRadius: 12 }}
          />
        ) : (
          <Box>Ad Placeholder</Box>
        )}
      </Pressable>
    </View>
  );
};

/** The slot for an ad; empty when there is none. A switch for developers shows the slots themselves. */
export const AdBanner = ({ placement }: { placement: string }) => {
  const { ad } = useAdForPlacement(placement);
  if (Storage.getItem(SHOW_AD_PLACEMENTS) === 'true')
    return (
      <View>
        <Notice>Ad Placement (Debug)</Notice>
        <Box>{placement}</Box>
      </View>
    );
  return ad && <ShownAd ad={ad} />;
};
