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

const descriptions = {
  descriptionFullTd:
    'Shade the map by signal strength from major carriers to see exactly where service fades or holds.\n\n' +
    'Download offline maps before dead zones, text your shuttle driver while you still have bars, and keep family updated without surprises.',
  /** No page shows the fishing brand's words. */
  descriptionFullQm:
    'See exactly where service fades and where you will stay connected. Use this layer before a trip to decide where to download offline maps, share waypoints, or text an ETA while you still have bars.\n\n' +
    'On the water, check coverage gaps in case of an emergency.',
};

/** The mobile carriers whose coverage the map can show, in the order of their page. */
export const cellCoverageVisibilities = [
  {
    name: 'verizon',
    label: 'Verizon',
    description: 'Red overlay of Verizon cellular coverage',
    ...descriptions,
    image: LayersCellCoverageVerizonImg,
    legendImage: LayersCellCoverageVerizonLegendImg,
  },
  {
    name: 'att',
    label: 'AT&T',
    description: 'Blue overlay of AT&T cellular coverage',
    ...descriptions,
    image: LayersCellCoverageAttImg,
    legendImage: LayersCellCoverageAttLegendImg,
  },
  {
    name: 'tmobile',
    label: 'T-Mobile',
    description: 'Pink overlay of T-Mobile cellular coverage',
    ...descriptions,
    image: LayersCellCoverageTmobileImg,
    legendImage: LayersCellCoverageTmobileLegendImg,
  },
  {
    name: 'usCellular',
    label: 'US Cellular',
    description: 'Yellow overlay of US Cellular coverage',
    ...descriptions,
    image: LayersCellCoverageUsCellularImg,
    legendImage: LayersCellCoverageUsCellularLegendImg,
  },
] as const;
