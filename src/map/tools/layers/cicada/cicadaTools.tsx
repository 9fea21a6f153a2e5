import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { useMapLayersContext, useMapLayersStore } from '@/map/state/MapLayersContext';

import { CicadaHatchControls } from './CicadaHatchControls';
import { CicadaHatchLegend } from './CicadaHatchLegend';

const useIsOn = () => useMapLayersContext(({ visibilities }) => !!visibilities.cicadaHatch);

export const CicadaLegendTool = () => useIsOn() && <CicadaHatchLegend />;

export const CicadaDayTool = () => {
  const { setCicadaDayIndex } = useMapStore().getState();
  const { setOverlayVisibilities } = useMapLayersStore().getState();
  const dayIndex = useMapContext((map) => map.cicadaDayIndex);
  return (
    useIsOn() && (
      <CicadaHatchControls
        dayIndex={dayIndex}
        setDayIndex={setCicadaDayIndex}
        onClose={() => setOverlayVisibilities((overlays) => ({ ...overlays, cicadaHatch: false }))}
      />
    )
  );
};
