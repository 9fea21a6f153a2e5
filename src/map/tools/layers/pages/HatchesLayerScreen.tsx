import { onHatchToggle } from '@/map/layers/toggles/layerToggles';
import { hatchVisibilities } from '@/map/state/catalogues/overlayVisibilities';
import { useMapLayersContext, useMapLayersStore } from '@/map/state/MapLayersContext';
import { useOpenDetails } from '@/map/tools/layers/detailsPages';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';

export const HatchesLayerScreen = () => {
  const { setOverlayVisibilities } = useMapLayersStore().getState();
  const visibilities = useMapLayersContext((layers) => layers.visibilities);
  const openDetails = useOpenDetails('HatchDetails');
  return (
    <LayersDrawerSection>
      <LayersDrawerSection.Title title="Hatches" />
      {hatchVisibilities.length === 0 && (
        <LayersDrawerSection.Description text="There are no hatch layers at the moment." />
      )}
      {hatchVisibilities.map((hatch) => (
        <LayersDrawerSection.DetailToggleRow
          key={hatch.name}
          label={hatch.label}
          description={hatch.description}
          Img={hatch.image}
          value={!!visibilities[hatch.name]}
          onToggle={(value) => {
            onHatchToggle({
              value,
              selected: hatch.name,
              selectedVisibilityData: hatch,
              setOverlayVisibilities,
            });
            return true;
          }}
          onPress={() => openDetails(hatch.name)}
        />
      ))}
    </LayersDrawerSection>
  );
};
