import { CachedImage } from '@libs/ui/display/CachedImage';
import { normalize } from '@libs/ui/UiKit';

/** Nothing until it has been uploaded. */
export const ReelPicture = ({ uri }: { uri?: string | null }) =>
  uri ? (
    <CachedImage
      source={{ uri }}
      accessibilityLabel="Your reel"
      contentFit="contain"
      style={{ width: normalize(130), height: normalize(130), borderRadius: normalize(8) }}
    />
  ) : null;
