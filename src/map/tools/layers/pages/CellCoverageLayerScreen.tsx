import { onCellCoverageToggle } from '@/map/layers/toggles/layerToggles';
import { useMapLayersContext, useMapLayersStore } from '@/map/state/MapLayersContext';
import { cellCoverageVisibilities } from '@/map/tools/layers/cellCoverageVisibilities';
import { useOpenDetails } from '@/map/tools/layers/detailsPages';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';

export const CellCoverageLayerScreen = () => {
  const { setCurrentCellCoverageVisibility } = useMapLayersStore().getState();
  const current = useMapLayersContext((layers) => layers.currentCellCoverageVisibility?.name);
  const openDetails = useOpenDetails('CellCoverageDetails');
  return (
    <LayersDrawerSection>
      <LayersDrawerSection.Title title="Cell Coverage" />
      {cellCoverageVisibilities.map((carrier) => (
        <LayersDrawerSection.DetailToggleRow
          key={carrier.name}
          label={carrier.label}
          description={carrier.description}
          Img={carrier.image}
          value={carrier.name === current}
          onToggle={(value) => {
            onCellCoverageToggle({
              value,
              selectedVisibilityData: carrier,
              setCurrentCellCoverageVisibility,
            });
            return true;
          }}
          onPress={() => openDetails(carrier.name)}
        />
      ))}
    </LayersDrawerSection>
  );
};
