import { Drawer } from '@libs/ui/sheets/Drawer';
import { DrawerTabPressProvider } from '@libs/ui/sheets/DrawerTabPressProvider';
import type { SheetHandle } from '@libs/ui/sheets/SheetHandle';
import { type ComponentType, memo, useCallback, useEffect, useRef, useState } from 'react';

import type { ActiveDrawer } from '@/map/state/activeDrawer';
import type { DrawerServices } from '@/map/state/drawerServices';
import type { DrawerContentProps, DrawerFooterProps } from '@/map/state/drawerTable';
import { useMapStore } from '@/map/state/MapContext';

import { canOpen, drawerTable } from './drawerTable';
import { useSnapPoints } from './useSnapPoints';

interface Props {
  activeDrawer: ActiveDrawer | null;
  services: DrawerServices;
  /** The user has closed the sheet. */
  onClose: () => void;
}

/** The table pairs each kind with its own parts, which the type of a looked-up entry no longer tells. */
const partsOf = (drawer: ActiveDrawer) =>
  drawerTable[drawer.type] as {
    Content: ComponentType<DrawerContentProps<ActiveDrawer['type']>>;
    Footer?: ComponentType<DrawerFooterProps<ActiveDrawer['type']>>;
  };

/**
 * The map's one bottom sheet. It shows the open drawer, and goes from one to the next without closing. Kinds that
 * no feature has brought yet open nothing.
 */
export const DrawerOrchestrator = memo(({ activeDrawer, services, onClose }: Props) => {
  const map = useMapStore();
  const { drawerRef, drawerTopShared } = map.getState();
  const open = activeDrawer && canOpen(activeDrawer.type) ? activeDrawer : null;

  // What was open last is still drawn while the sheet slides away.
  const [drawn, setDrawn] = useState(open);
  if (open && open !== drawn) setDrawn(open);

  const { config, snapPoints, reportRestingSnapHeight } = useSnapPoints(drawn?.type);

  const isLeaving = useRef(false);
  const isOpen = !!open;
  const { snapToIndex } = services;
  useEffect(() => {
    isLeaving.current = !isOpen;
    if (isOpen) snapToIndex();
    else drawerRef.current?.close();
  }, [isOpen, snapToIndex, drawerRef]);

  const setRef = useCallback((sheet: SheetHandle | null) => void (drawerRef.current = sheet), [drawerRef]);

  const closeContent = useCallback(() => {
    const { activeDrawer: current, ...state } = map.getState();
    const openedFrom = current && 'openedFrom' in current ? current.openedFrom : undefined;
    if (!openedFrom) {
      state.resetDrawers();
      return;
    }
    state.setSelectedPoint(null);
    state.setSelectedPointFeature(null);
    state.setActiveDrawer(openedFrom);
  }, [map]);

  if (!drawn) return null;
  const { Content, Footer } = partsOf(drawn);
  const props = { drawer: drawn as never, services, canOpen, onClose: closeContent };
  return (
    <Drawer
      behindModals
      setRef={setRef}
      snapPoints={snapPoints}
      contentKey={drawn}
      animatedPosition={drawerTopShared}
      enablePanDownToClose={config.enablePanDownToClose}
      activeOffsetY={config.activeOffsetY}
      keyboardBlurBehavior={config.keyboardBlurBehavior}
      renderFooter={Footer && ((sheet) => <Footer {...props} sheet={sheet} />)}
      onClose={() => {
        if (isLeaving.current) setDrawn(null);
        else onClose();
      }}
    >
      <DrawerTabPressProvider snapToIndex={snapToIndex} drawerRef={drawerRef}>
        <Content {...props} reportRestingSnapHeight={reportRestingSnapHeight} />
      </DrawerTabPressProvider>
    </Drawer>
  );
});
