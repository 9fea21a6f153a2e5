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
      <LayersDrawerSection.Description
        text={
          'Shade the map by signal strength from major carriers to see exactly where service fades or holds.\n\n' +
          'Download offline maps before dead zones, text your shuttle driver while you still have bars, and keep family updated without surprises.'
        }
      />
      <LayersDrawerSection.LegendImage Img={carrier.legendImage} />
    </LayersDrawerSection>
  );
};
