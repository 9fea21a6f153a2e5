import { MaterialCommunityIcon } from '@libs/ui/icons';
import { DefaultHeaderV2 } from '@libs/ui/sheets/DefaultHeaderV2';

import type { DrawerContentProps, DrawerTable } from '@/map/state/drawerTable';
import { titleOfPack } from '@/map/state/offline/savedPack';

import { OfflineMapDrawer, OfflineMapDrawerFooter } from './OfflineMapDrawer';

const MapPackDrawer = ({ drawer, onClose }: DrawerContentProps<'map-pack'>) => (
  <DefaultHeaderV2
    showClose
    title={titleOfPack(drawer.mapPack.name)}
    subTitle="Offline map"
    subIcon={<MaterialCommunityIcon name="map-check-outline" size={18} />}
    onClose={onClose}
  />
);

export const offlineDrawers: DrawerTable = {
  'offline-map': { Content: OfflineMapDrawer, Footer: OfflineMapDrawerFooter },
  'map-pack': { Content: MapPackDrawer },
};
