import { CicadaHatchScreen } from '@/map/tools/layers/cicada/CicadaHatchScreen';
import { useVisibilityKey } from '@/map/tools/layers/detailsPages';

export const HatchDetailsScreen = () => (useVisibilityKey() === 'cicadaHatch' ? <CicadaHatchScreen /> : null);
