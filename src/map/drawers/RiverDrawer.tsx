import { DefaultHeaderV2 } from '@libs/ui/sheets/DrawerKit';

import type { DrawerContentProps } from '@/map/state/drawerTable';

export const RiverDrawer = ({ drawer: { water }, onClose }: DrawerContentProps<'waterbody-v2'>) => (
  <DefaultHeaderV2 title={water.name} subTitle={water.states.join(', ')} onClose={onClose} showClose />
);
