// Which sections a catch has something to say in.
import { getEstimatedLength, isFiniteNumber } from '@libs/common/format/numbers';
import { nonEmpty } from '@libs/common/format/texts';

import type { Catch } from '@/journal/model/catches';

import { pictureOf } from './useCatchPicture';

export const hasFishDetails = (fish: Catch) =>
  [
    pictureOf(fish),
    fish.species,
    fish.estimatedSpecies,
    getEstimatedLength(fish),
    fish.measuredLength,
    fish.weight,
    fish.estimatedWeight,
    fish.keptOrReleased,
  ].some(Boolean);

export const hasConditions = (fish: Catch) =>
  [
    fish.airPressure,
    fish.cloudCover,
    fish.flowAmount,
    fish.gageHeight,
    fish.humidity,
    fish.temperature,
    fish.visibility,
    fish.windSpeed,
  ].some(isFiniteNumber) || [fish.weatherIcon, fish.windDirection, fish.moonPhase].some(nonEmpty);

export const hasTimeOrPlace = (fish: Catch) =>
  [fish.dateObject, fish.river, fish.flowSite?.name].some(Boolean);

export const hasGear = (fish: Catch) =>
  [fish.anglingMethod, fish.gearType, fish.lineUsed, fish.waterColumn, fish.otherGearNotes].some(Boolean);

export const hasWaterDetails = (fish: Catch) => !!fish.waterClarity || isFiniteNumber(fish.waterTemperature);
