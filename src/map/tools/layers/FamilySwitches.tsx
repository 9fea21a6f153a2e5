import { SubSection } from '@libs/ui/forms/SubSection';
import { Fragment } from 'react';

import { useMapLayersContext, useMapLayersStore } from '@/map/state/MapLayersContext';

import { LayersDrawerSection } from './kit/LayersDrawerSection';
import type { LayerFamily, LayerSwitch } from './layerFamilies';

const setters = {
  visibilities: 'setOverlayVisibilities',
  poiVisibilities: 'setPoiVisibilities',
  ugcVisibilities: 'setUgcVisibilities',
} as const;

interface Props {
  family: LayerFamily;
  onSwitched?: (layer: LayerSwitch, isOn: boolean) => void;
}

/** The rows of a page, group by group. What they switch shows on the map at once. */
export const FamilySwitches = ({ family, onSwitched }: Props) => {
  const store = useMapLayersStore();
  const visibilities: Record<string, boolean | undefined> = useMapLayersContext(
    (layers) => layers[family.set],
  );
  const flip = (layer: LayerSwitch) => {
    const isOn = !visibilities[layer.key];
    store.getState()[setters[family.set]]((others: object) => ({ ...others, [layer.key]: isOn }));
    onSwitched?.(layer, isOn);
    return true;
  };
  return family.groups.map(({ label, switches }) => (
    <Fragment key={label}>
      <LayersDrawerSection.SubHeader title={label} />
      <SubSection divided>
        {switches.map((layer) => (
          <LayersDrawerSection.ToggleRow
            key={layer.key}
            Img={layer.image}
            iconSize={layer.name === 'flowSite' ? 28 : undefined}
            label={layer.label}
            value={!!visibilities[layer.key]}
            onToggle={() => flip(layer)}
          />
        ))}
      </SubSection>
    </Fragment>
  ));
};
