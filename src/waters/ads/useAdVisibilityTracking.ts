import { ampli } from '@libs/data-access/ampli';
import { everyInView } from '@libs/platform/device/everyInView';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, type View } from 'react-native';

const POLL_MS = 150;

interface Shown {
  adId: string | null;
  amplitudeKey: string | null;
  /** The share of the ad that must be on the screen. */
  threshold?: number;
}

/** Counts, once, that an ad was seen. Give the result to its outer view. */
export const useAdVisibilityTracking = ({ adId, amplitudeKey, threshold = 0.5 }: Shown) => {
  const view = useRef<View>(null);
  const count = useEffectEvent(() => ampli.adImpression({ ad_id: adId, ad_group_key: amplitudeKey }));
  const isFocused = useIsFocused();
  const isCounted = useRef(false);
  useEffect(() => {
    // Beneath another screen it still has its place in the window.
    if (!isFocused || isCounted.current) return undefined;
    let isOver = false;
    let stopLooking: (() => void) | undefined;
    const look = () =>
      view.current?.measureInWindow((_x, y, width, height) => {
        if (isOver || isCounted.current || !width || !height) return;
        const visible = Math.min(Dimensions.get('window').height, y + height) - Math.max(0, y);
        if (visible / height < threshold) return;
        isCounted.current = true;
        stopLooking?.();
        count();
      });
    stopLooking = everyInView(POLL_MS, look);
    // Phones may measure at once.
    if (isCounted.current) stopLooking();
    return () => {
      isOver = true;
      stopLooking?.();
    };
  }, [threshold, isFocused]);
  return view;
};
