import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';

// No tiles are published for these layers, so they draw nothing and let every tap through. They keep their places in
// the stack; their switches, their taps (`PartnerPresses`) and their drawers are ready.

const empty = () => null;

/** Reading a flag tells the experiment service that the user has met it. */
const behind = (flag: string) => () => {
  useAmplitudeFeatureFlag(flag);
  return null;
};

export const TUPriorityWatersLayer = behind('tu-priority');
export const CicadaHatchLayer = behind('cicada-layer');
export const AllOccurrenceSpeciesLayer = empty;
export const RiverSegmentsLayer = empty;
export const ConservationEasementsLayer = empty;
export const TUEventsLayer = empty;
export const TUChaptersLayer = empty;
export const CarpSlamBeatsLayer = empty;
export const CarpSlamPoisLayer = empty;
export const LandTrustLayer = empty;
export const CalTroutLayer = empty;
export const TUCostaLayer = empty;
