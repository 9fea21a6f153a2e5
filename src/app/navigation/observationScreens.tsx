// The forms for observations, each with the layer of its sites, which it can't reach itself.
import {
  ConservationObservationStack,
  type ObservationStackProps,
  ZuzIzodOrezedadStack,
} from '@/conservation';
import { DIVOLayer, ZuzAdezaLayer } from '@/map/layers/points/siteLayers';

type Props = Pick<ObservationStackProps, 'route'>;

export const ConservationFormScreen = ({ route }: Props) => (
  <ConservationObservationStack route={route} SitesLayer={DIVOLayer} />
);

export const PartnerFormScreen = ({ route }: Props) => (
  <ZuzIzodOrezedadStack route={route} SitesLayer={ZuzAdezaLayer} />
);
