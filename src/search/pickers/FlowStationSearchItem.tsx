import { numberWithCommas } from '@libs/common/format/numbers';
import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { calculateDistanceBetweenPoints } from '@libs/common/geo/distances';
import { getCoordinatesFromData } from '@libs/common/geo/readGeometry';
import { useUnits } from '@libs/common/units';
import type { ReadingsFragment } from '@libs/data-access/generated/graphql';
import type { Position } from 'geojson';

import { ResultDetail, ResultTexts } from '@/search/results/ResultRow';

import { type PickerItemProps, PickerRow } from './PickerRow';

export type PickedFlowStation = ReadingsFragment;
type Units = ReturnType<typeof useUnits>;

const temperatureText = ({ temperature }: PickedFlowStation, units: Units) => {
  const degrees = Number.parseFloat(String(temperature?.amount));
  if (!temperature?.amount || !temperature.unit || !Number.isFinite(degrees)) return '';
  const format = temperature.unit.includes('C')
    ? units.formatTemperatureFromCelsius
    : units.formatTemperature;
  return `Temp: ${format(degrees).formatted}`;
};

const distanceText = ({ geometry }: PickedFlowStation, from: unknown, units: Units) => {
  const position = getCoordinatesFromData({ geometry });
  if (!areValidCoordinates(position) || !areValidCoordinates(from)) return '';
  const { raw, unit } = units.formatDistance(Number(calculateDistanceBetweenPoints(position, from).distance));
  return `${numberWithCommas(raw) || 0} ${unit} away`;
};

interface Props extends PickerItemProps<PickedFlowStation> {
  selectedLocationCoords?: Position;
}

export const FlowStationSearchItem = ({ item, onPress, selectedLocationCoords, ...row }: Props) => {
  const units = useUnits();
  const { name, flow, siteId } = item;
  const details = [
    flow?.amount && flow.unit && `Flow: ${flow.amount} ${flow.unit}`,
    temperatureText(item, units),
    siteId && `Site: ${siteId}`,
  ];
  return (
    <PickerRow {...row} type="FLOW" onPress={() => onPress(item)}>
      <ResultTexts
        title={name}
        titleLines={1}
        titleClassName="capitalize"
        subtitle={details.filter(Boolean).join(' • ')}
        subtitleLines={2}
      >
        <ResultDetail text={distanceText(item, selectedLocationCoords, units)} lines={1} />
      </ResultTexts>
    </PickerRow>
  );
};
