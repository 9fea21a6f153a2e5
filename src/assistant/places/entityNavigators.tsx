import { parseGeometry } from '@libs/common/geo/readGeometry';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { Spinner } from '@libs/ui/display/Spinner';
import { useEffect, useEffectEvent } from 'react';

import { type OnMap, type Outcome, useOpenOnMap } from '@/map/state/openOnMap/openOnMap';

interface Props {
  /** However it has ended. */
  onComplete: () => void;
  /** In place of the alert, and of `onComplete`. */
  onNotFound?: () => void;
}

/** The title and text of the alert that says why the map can't show something. */
type Explain = (outcome: Outcome) => [title: string, text: string];

/** A spinner that fetches a record, then leaves the assistant and shows the record on the map. */
const Navigator = ({ kind, id, explain, onComplete, onNotFound }: Props & OnMap & { explain: Explain }) => {
  const openOnMap = useOpenOnMap();
  const end = useEffectEvent((outcome: Outcome) => {
    const isProblem = outcome.is !== 'open' && outcome.is !== 'left';
    if (isProblem && onNotFound) return onNotFound();
    if (isProblem) void showAlert(...explain(outcome));
    return onComplete();
  });
  useEffect(() => {
    let isWanted = true;
    void openOnMap({ kind, id }).then((outcome) => isWanted && end(outcome));
    return () => void (isWanted = false);
  }, [openOnMap, kind, id]);
  return <Spinner label="Opening the map" className="p-5" />;
};

const explainWater: Explain = ({ is }) => [
  'Error',
  is === 'missing' ? 'Unable to find water body' : 'Unable to load water body details',
];

const explainStation: Explain = () => ['Error', 'Unable to load flow station details'];

const explainPlace: Explain = (outcome) => {
  if (outcome.is === 'missing') return ['Not Found', 'Point of interest could not be located.'];
  if (outcome.is !== 'unplaced') return ['Error', 'Unable to load point of interest details'];
  const { name, geometry } = outcome;
  if (!geometry)
    return ['Location Not Available', `${name || 'This place'} does not have location data available.`];
  const isReadable = parseGeometry(geometry) !== undefined;
  return ['Error', isReadable ? 'Invalid POI location data' : 'Unable to load POI location'];
};

export const WaterBodyNavigator = ({ uuid, ...props }: Props & { uuid: string }) => (
  <Navigator {...props} kind="water" id={uuid} explain={explainWater} />
);

export const POINavigator = ({ uuid, ...props }: Props & { uuid: string }) => (
  <Navigator {...props} kind="place" id={uuid} explain={explainPlace} />
);

export const FlowStationNavigator = (props: Props & { id: string }) => (
  <Navigator {...props} kind="agencyGauge" explain={explainStation} />
);
