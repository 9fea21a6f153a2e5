import { FillLayer, VectorSource } from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';

import { LayerSlot } from '@/map/state/layerKit/LayerSlot';
import { useMapLayersContext } from '@/map/state/MapLayersContext';

const carriers = [
  { name: 'verizon', id: 'verizon', color: 'rgba(196, 41, 43, 0.5)' },
  { name: 'att', id: 'att', color: 'rgba(0, 102, 241, 0.5)' },
  { name: 'tmobile', id: 'tmobile', color: 'rgba(255, 0, 242, 0.5)' },
  { name: 'usCellular', id: 'uscellular', color: 'rgba(255, 161, 48, 0.5)' },
] as const;

const SLOT = 'coverage-slot';

/** Data and voice share a colour that lets the other through: land with both comes out darker. */
const CellCoverageLayer = ({ id, color }: (typeof carriers)[number]) =>
  ([`${id}-data`, `${id}-voice`] as const).map((source) => (
    <VectorSource key={source} id={source} url={tilesets[source]}>
      <FillLayer
        id={`${source}_fill`}
        sourceLayerID={source}
        belowLayerID={SLOT}
        minZoomLevel={1}
        style={{ fillColor: color }}
      />
    </VectorSource>
  ));

/** Where the chosen mobile carrier has a signal. */
export const CarrierCoverage = () => {
  const chosen = useMapLayersContext((layers) => layers.currentCellCoverageVisibility?.name);
  const carrier = carriers.find(({ name }) => name === chosen);
  return (
    <>
      <LayerSlot id={SLOT} />
      {carrier && <CellCoverageLayer {...carrier} />}
    </>
  );
};
