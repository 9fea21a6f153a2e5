import type { MapFeature } from '@/map/state/mapFeature';

import { CompassButton } from './CompassButton';
import { DownloadProgressIndicator } from './DownloadProgressIndicator';
import { ExplainedTool } from './ExplainedTool';
import { LayersButton } from './LayersButton';
import { MapTargetLoadingIndicator } from './MapTargetLoadingIndicator';
import { PerspectiveButton } from './PerspectiveButton';
import { MapQuickActionButton } from './quickActions/MapQuickActionButton';

const Perspective = () => (
  <ExplainedTool
    step="TOGGLE_3D"
    title="Change perspective"
    helperText="Change dimensions of your map between 2D and 3D."
  >
    <PerspectiveButton />
  </ExplainedTool>
);

const Layers = () => (
  <ExplainedTool
    step="MAP_LAYERS"
    title="Get info you need"
    helperText="Personalize your maps' base layers and more, including weather, cell service, and more."
    accessibilityLabel="Show layers drawer."
  >
    <LayersButton />
  </ExplainedTool>
);

export const standardTools: MapFeature = {
  tools: {
    topRight: [
      Perspective,
      MapQuickActionButton,
      Layers,
      DownloadProgressIndicator,
      MapTargetLoadingIndicator,
      CompassButton,
    ],
  },
};
