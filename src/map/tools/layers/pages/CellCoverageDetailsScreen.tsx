import { cellCoverageVisibilities } from '@/map/tools/layers/cellCoverageVisibilities';
import { useVisibilityKey } from '@/map/tools/layers/detailsPages';
import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';

export const CellCoverageDetailsScreen = () => {
  const key = useVisibilityKey();
  const carrier = cellCoverageVisibilities.find(({ name }) => name === key);
  if (!carrier) return null;
  return (
    <LayersDrawerSection>
      <LayersDrawerSection.Image Img={carrier.image} type={carrier.name} />
      <LayersDrawerSection.SubHeader title={`About ${carrier.label} Cell Coverage`} />
      <LayersDrawerSection.Description text={carrier.descriptionFullTd} />
      <LayersDrawerSection.LegendImage Img={carrier.legendImage} />
    </LayersDrawerSection>
  );
};
