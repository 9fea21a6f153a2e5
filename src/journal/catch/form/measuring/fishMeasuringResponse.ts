import { getEstimatedLength, roundTo, toFiniteNumber } from '@libs/common/format/numbers';
import type { PhotoFragment } from '@libs/data-access/generated/graphql';

/** What the measuring service makes of a photo, in inches and ounces. An error is null where all went well. */
export interface FishMeasuringResponse {
  predicted_length?: number | null;
  /** The length again, by the size of the eye. */
  eyeball_estimate?: number | null;
  predicted_weight?: number | null;
  species?: string | null;
  /** Its keys are the species that were considered. */
  full_species_dict?: Record<string, unknown> | null;
  prediction_error?: unknown;
  eye_ratio_error?: unknown;
  species_error?: unknown;
}

const rounded = (value: unknown) => {
  const number = toFiniteNumber(value);
  return number ? roundTo(number, 2) : null;
};

/** As a catch keeps them. */
export const estimatesOf = (answer: FishMeasuringResponse | null) => ({
  estimatedLengthBody: rounded(answer?.predicted_length),
  estimatedLengthEye: rounded(answer?.eyeball_estimate),
  estimatedWeight: rounded(answer?.predicted_weight),
  estimatedSpecies: answer?.species || null,
});

/** The way back, for a catch that is edited. */
export const storedAnswer = (entry: Partial<PhotoFragment> = {}): FishMeasuringResponse | null => {
  const answer = {
    predicted_length: entry.estimatedLengthBody,
    eyeball_estimate: entry.estimatedLengthEye,
    predicted_weight: entry.estimatedWeight,
    species: entry.estimatedSpecies,
  };
  return Object.values(answer).some(Boolean) ? answer : null;
};

/** 0 without one. */
export const estimatedLengthOf = (answer: FishMeasuringResponse | null) =>
  getEstimatedLength({
    estimatedLengthBody: answer?.predicted_length,
    estimatedLengthEye: answer?.eyeball_estimate,
  });
