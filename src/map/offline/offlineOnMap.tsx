import { navigate } from '@libs/common/app/navigationRef';
import { ActionModal } from '@libs/ui/modals/ActionModal';
import { useSheetBottom } from '@libs/ui/sheets/sheetFrame';
import { normalize } from '@libs/ui/theme/normalize';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMapContext, useMapStore } from '@/map/state/MapContext';
import type { MapFeature } from '@/map/state/mapFeature';
import { greenMapStyle, mapStyles } from '@/map/state/styles/mapStyles';

import { startOfflineDownload } from './startOfflineDownload';

/** Shades the map's edges while the user chooses an area. */
const DownloadFrame = () => {
  const { top } = useSafeAreaInsets();
  const sheetBottom = useSheetBottom();
  if (!useMapContext((map) => map.loadingOfflineMapConfigs)) return null;
  return (
    <View
      testID="MAP.DOWNLOAD_FRAME"
      pointerEvents="none"
      className="absolute inset-0 border-black/50"
      style={{
        borderTopWidth: top,
        borderBottomWidth: normalize(120, 'height') + sheetBottom,
        borderLeftWidth: normalize(40),
        borderRightWidth: normalize(40),
      }}
    />
  );
};

const TooLargeDialog = () => {
  const { setDownloadTooLargeVisible } = useMapStore().getState();
  const isVisible = useMapContext((map) => map.downloadTooLargeVisible);
  if (!isVisible) return null;
  return (
    <ActionModal
      headerText="Download Area Too Large"
      subHeaderText="This area exceeds the maximum download size. Try one of these solutions: Zoom in to select a smaller area, delete unused offline maps to free up space, or use Quick Download instead of Full Download."
      closeText="Got It"
      confirmText="Manage Downloads"
      handleClose={() => setDownloadTooLargeVisible(false)}
      handleConfirm={() => {
        setDownloadTooLargeVisible(false);
        navigate('Saved', { screen: 'OfflineMapsList', pop: true, initial: false });
      }}
    />
  );
};

export const offlineOnMap: MapFeature = {
  overlays: { belowTools: [DownloadFrame], aboveTools: [TooLargeDialog] },
  linkWords: { downloadMapDrawer: (request) => startOfflineDownload(request, { from_deep_link: true }) },
  params: {
    openOfflineDownload: (_yes, request) => {
      startOfflineDownload(request, { from_saved_tab: true });
      return request.map.getState().flyToPoint(request.params.offlineDownloadCoordinates);
    },
    mapPack: (mapPack, { map, layers }) => {
      // Without a signal no other base map could be drawn.
      const style = [...mapStyles, greenMapStyle].find(({ name }) => name === mapPack.metadata.style);
      if (style) layers.getState().setMapStyleObject(style);
      const { resetDrawers, setSelectedMapPack, setActiveDrawer } = map.getState();
      resetDrawers(false);
      setSelectedMapPack(mapPack);
      setActiveDrawer({ type: 'map-pack', mapPack });
    },
  },
};
