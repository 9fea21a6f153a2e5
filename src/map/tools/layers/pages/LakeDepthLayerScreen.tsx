import type { Visibilities } from '@/map/state/catalogues/visibilityGroup';
import { useMapLayersContext, useMapLayersStore } from '@/map/state/MapLayersContext';
import { useOpenDetails } from '@/map/tools/layers/detailsPages';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { depthFamily } from '@/map/tools/layers/layerFamilies';

const rows = depthFamily.groups.flatMap(({ switches }) => switches);
const allOff = Object.fromEntries(rows.map(({ name }) => [name, false]));

export const LakeDepthLayerScreen = () => {
  const { setOverlayVisibilities } = useMapLayersStore().getState();
  const visibilities: Visibilities = useMapLayersContext((layers) => layers.visibilities);
  const openDetails = useOpenDetails('QMBathymetry');

  /** The rows exclude each other. */
  const flip = (name: string) => {
    const isOn = !visibilities[name];
    setOverlayVisibilities((overlays) => ({ ...overlays, ...(isOn && allOff), [name]: isOn }));
    return true;
  };

  return (
    <LayersDrawerSection>
      <LayersDrawerSection.Title title="Lake Depth" />
      {rows.map(({ name, label, image }) => (
        <LayersDrawerSection.DetailToggleRow
          key={name}
          label={label}
          Img={image}
          value={!!visibilities[name]}
          onToggle={() => flip(name)}
          onPress={() => openDetails(name)}
        />
      ))}
    </LayersDrawerSection>
  );
};
