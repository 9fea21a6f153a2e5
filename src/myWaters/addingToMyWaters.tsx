import { PlaceIcon } from '@libs/ui/display/PlaceIcon';
import { FontAwesome } from '@libs/ui/icons';
import { DefaultToast, ToastContext, UNTIL_HIDDEN, useHideToastOnBlur } from '@libs/ui/toasts';
import { useContext, useEffect } from 'react';
import { View } from 'react-native';

import { FlowSiteVisibilityId } from '@/map/state/catalogues/pointVisibilities';
import { useMapContext, useMapStore } from '@/map/state/MapContext';
import type { MapFeature } from '@/map/state/mapFeature';
import { useMapLayersContext } from '@/map/state/MapLayersContext';

const Hint = ({ onDismiss }: { onDismiss: () => void }) => (
  <DefaultToast dismissible={false} actionText="Dismiss" onActionPress={onDismiss}>
    {'Tap any '}
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel="Flow station icon"
      className="translate-y-1"
    >
      <PlaceIcon kind="flowStation" size={20} />
    </View>
    {' (flow station), then tap '}
    <FontAwesome name="circle-plus" size={18} className="text-icon-neutral-01" />
    {' "Add to My Waters"'}
  </DefaultToast>
);

/** While the user picks a gauge, all of them show and a hint stays. Leaving the map, or a drawer, ends that. */
const PickingAGauge = () => {
  const map = useMapStore();
  const { showToast, hideToast } = useContext(ToastContext);
  const { isOn, cancel } = useMapLayersContext((layers) => ({
    isOn: layers.addToMyWatersMode,
    cancel: layers.cancelAddMyWaterState,
  }));
  useHideToastOnBlur(cancel);

  useEffect(() => {
    if (!isOn) return undefined;
    map.getState().setIsZoomFilteringOn(false);
    showToast(<Hint onDismiss={cancel} />, UNTIL_HIDDEN);
    return () => {
      const { activeDrawer, setIsZoomFilteringOn, resetDrawers } = map.getState();
      setIsZoomFilteringOn(true);
      hideToast();
      // Without a gauge: back to what the user was making.
      if (!activeDrawer) resetDrawers();
    };
  }, [isOn, cancel, map, showToast, hideToast]);

  const isLooking = useMapContext(({ activeDrawer }) => !!activeDrawer) && isOn;
  useEffect(() => (isLooking ? cancel : undefined), [isLooking, cancel]);
  return null;
};

export const addingToMyWaters: MapFeature = {
  overlays: { aboveTools: [PickingAGauge] },
  params: {
    addToMyWaters: (isWanted, { map, layers }) => {
      if (!isWanted) return;
      map.getState().resetDrawers(false);
      layers.setState(({ poiVisibilities }) => ({
        addToMyWatersMode: true,
        poiVisibilities: Object.fromEntries(
          Object.keys(poiVisibilities).map((id) => [id, Number(id) === FlowSiteVisibilityId]),
        ),
      }));
    },
  },
};
