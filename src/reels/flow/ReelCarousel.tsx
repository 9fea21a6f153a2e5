import {
  VudeReelsVudeReelMockupDarkPortedImg,
  VudeReelsVudeReelMockupDarkSolidImg,
  VudeReelsVudeReelMockupLightPortedImg,
  VudeReelsVudeReelMockupLightSolidImg,
} from '@libs/ui/assets/ImageAssets';
import { Pager } from '@libs/ui/media/Pager';
import { cn } from '@libs/ui/UiKit';
import { useState } from 'react';
import { View } from 'react-native';

const looks = [
  { label: 'Light reel, ported', Picture: VudeReelsVudeReelMockupLightPortedImg },
  { label: 'Light reel, solid', Picture: VudeReelsVudeReelMockupLightSolidImg },
  { label: 'Dark reel, ported', Picture: VudeReelsVudeReelMockupDarkPortedImg },
  { label: 'Dark reel, solid', Picture: VudeReelsVudeReelMockupDarkSolidImg },
];

/** So many that nobody swipes to an end. The pager draws only three pages. */
const ROUNDS = 100;
const pages = Array.from({ length: ROUNDS }, () => looks).flat();

/** The four looks of the reel, round and round. */
export const ReelCarousel = ({ width }: { width: number }) => {
  const [shown, setShown] = useState(0);
  const size = { width, height: width / 1.5 };
  return (
    <>
      <View style={size}>
        <Pager
          items={pages}
          width={width}
          initialPage={pages.length / 2}
          onPage={(page) => setShown(page % looks.length)}
          renderPage={({ label, Picture }) => (
            <Picture accessibilityLabel={label} resizeMode="contain" style={size} />
          )}
        />
      </View>
      <View className="flex-row justify-center gap-2">
        {looks.map(({ label }, index) => (
          <View
            key={label}
            className={cn('size-2 rounded-full bg-text-neutral-01', index !== shown && 'opacity-30')}
          />
        ))}
      </View>
    </>
  );
};
