import {
  LayersCellCoverageAttImg,
  LayersCellCoverageAttLegendImg,
  LayersCellCoverageTmobileImg,
  LayersCellCoverageTmobileLegendImg,
  LayersCellCoverageUsCellularImg,
  LayersCellCoverageUsCellularLegendImg,
  LayersCellCoverageVerizonImg,
  LayersCellCoverageVerizonLegendImg,
} from '@libs/ui/assets/ImageAssets';

/** The mobile carriers whose coverage the map can show, in the order of their page. */
export const cellCoverageVisibilities = [
  {
    name: 'verizon',
    label: 'Verizon',
    description: 'Red overlay of Verizon cellular coverage',
    image: LayersCellCoverageVerizonImg,
    legendImage: LayersCellCoverageVerizonLegendImg,
  },
  {
    name: 'att',
    label: 'AT&T',
    description: 'Blue overlay of AT&T cellular coverage',
    image: LayersCellCoverageAttImg,
    legendImage: LayersCellCoverageAttLegendImg,
  },
  {
    name: 'tmobile',
    label: 'T-Mobile',
    description: 'Pink overlay of T-Mobile cellular coverage',
    image: LayersCellCoverageTmobileImg,
    legendImage: LayersCellCoverageTmobileLegendImg,
  },
  {
    name: 'usCellular',
    label: 'US Cellular',
    description: 'Yellow overlay of US Cellular coverage',
    image: LayersCellCoverageUsCellularImg,
    legendImage: LayersCellCoverageUsCellularLegendImg,
  },
] as const;
