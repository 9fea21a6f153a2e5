import { PlaceIcon } from '@libs/ui/display/PlaceIcon';
import { FontAwesome } from '@libs/ui/icons';
import { DefaultToast, useHideToastOnBlur } from '@libs/ui/toasts';
import { useEffect } from 'react';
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
  const { isOn, cancel } = useMapLayersContext((layers) => ({
    isOn: layers.addToMyWatersMode,
    cancel: layers.cancelAddMyWaterState,
  }));
  useHideToastOnBlur(cancel);

  useEffect(() => {
    if (!isOn) return undefined;
    map.getState().setIsZoomFilteringOn(false);
    return () => {
      const { activeDrawer, setIsZoomFilteringOn, resetDrawers } = map.getState();
      setIsZoomFilteringOn(true);
      // Without a gauge: back to what the user was making.
      if (!activeDrawer) resetDrawers();
    };
  }, [isOn, map]);

  const isLooking = useMapContext(({ activeDrawer }) => !!activeDrawer) && isOn;
  useEffect(() => (isLooking ? cancel : undefined), [isLooking, cancel]);
  return (
    isOn && (
      <View pointerEvents="box-none" className="items-center">
        <Hint onDismiss={cancel} />
      </View>
    )
  );
};

export const addingToMyWaters: MapFeature = {
  tools: { top: [PickingAGauge] },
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
