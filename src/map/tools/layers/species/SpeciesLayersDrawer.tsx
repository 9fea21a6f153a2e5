import { ChatButton } from '@libs/ui/buttons/ChatButton';
import { PlainDrawer } from '@libs/ui/sheets/PlainDrawer';

import { ContentCardFeedTypes, ContentCards } from '@/contentCards';
import type { DrawerContentProps } from '@/map/state/drawerTable';
import { useMapLayersStore } from '@/map/state/MapLayersContext';

import { SpeciesSwitches } from './SpeciesSwitches';

/** Which species the map colours its waters by. */
export const SpeciesLayersDrawer = ({ onClose }: DrawerContentProps<'species-layers'>) => {
  const { setSpeciesVisibilities } = useMapLayersStore().getState();
  return (
    <PlainDrawer title="Species" onClose={onClose}>
      <ContentCards feed={ContentCardFeedTypes.SpeciesDrawer} showLockIcon />
      <SpeciesSwitches
        onToggle={(code, _name, isOn, commit) => {
          setSpeciesVisibilities((shown) => ({ ...shown, [code]: !isOn }));
          commit();
        }}
      />
      <ChatButton paddingTop={20} paddingBottom={0} />
    </PlainDrawer>
  );
};
