import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { Drawer } from '@libs/ui/sheets/Drawer';
import { DrawerBackdrop } from '@libs/ui/sheets/DrawerBackdrop';
import { DrawerHandle, DrawerHeader } from '@libs/ui/sheets/DrawerKit';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SpeciesBody, type SpeciesRequest } from './SpeciesBody';
import { StateSelector } from './StateSelector';

const snapPoints = ['100%'];

/** A species, over the drawer of a water. It is open for as long as it is mounted. */
export const SpeciesDrawer = ({
  states = [],
  onClose,
  ...species
}: SpeciesRequest & { onClose: () => void }) => {
  const [state, setState] = useState(states[0]);
  const { bottom } = useSafeAreaInsets();
  return (
    <Drawer index={0} snapPoints={snapPoints} renderBackdrop={DrawerBackdrop} onLeave={onClose}>
      <DrawerHandle />
      <DrawerHeader title={species.speciesTag} onClose={onClose} />
      <StateSelector states={states} value={state} onChange={setState} />
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
      >
        <SpeciesBody {...species} state={state} />
      </BottomSheetScrollView>
    </Drawer>
  );
};
