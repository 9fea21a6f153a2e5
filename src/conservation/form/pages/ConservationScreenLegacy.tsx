import { hasUsableUserLocationCoordinates } from '@libs/common/geo/coordinates';
import { useUnits } from '@libs/common/units';
import { getCurrentPosition } from '@libs/platform/location/position';
import { useContext, useEffect } from 'react';

import { LocationUtil } from '@/account/model/LocationUtil';
import { CheckList } from '@/conservation/form/fields/choices';
import { CountRow, MeasureRow, WeatherRow } from '@/conservation/form/fields/measures';
import { RadioList, RadioScale } from '@/conservation/form/fields/radios';
import { SinglePhoto } from '@/conservation/form/fields/SinglePhoto';
import { FormSection, Note, Question, TextBox } from '@/conservation/form/fields/texts';
import { Place } from '@/conservation/form/place/Place';
import { useObservationForm } from '@/conservation/form/state/ObservationForm';
import { placeValues } from '@/conservation/model/formValues';
import {
  algaeColorOptions,
  concernsOptions,
  fishHabitatsOptions,
  grainSizeOptions,
  hatchOptions,
  smellsOptions,
} from '@/conservation/model/options';
import { MapContext } from '@/map/state/MapContext';

import { FormPage } from './FormPage';

const askPhone = async () => {
  if (!(await LocationUtil.checkUserLocationPermissions()).hasPermissions) return undefined;
  const { coords } = await getCurrentPosition();
  return [coords.longitude, coords.latitude];
};

/** A new observation is where the user stands, until they say otherwise. A stored position may be days old. */
const useOwnPosition = () => {
  const { isEditing, get, set } = useObservationForm();
  const map = useContext(MapContext);
  useEffect(() => {
    if (isEditing) return;
    const place = async () => {
      const position = map?.getState().userLocationRef.current?.state?.coordinates ?? (await askPhone());
      if (hasUsableUserLocationCoordinates(position) && !get().latitude) set(placeValues(position));
    };
    place().catch(console.warn);
  }, [isEditing, map, get, set]);
};

/** The conservation form for everybody, with all answers on one page. */
export const ConservationScreenLegacy = () => {
  const { isEditing } = useObservationForm();
  const [degrees, length] = useUnits().system === 'metric' ? ['Celsius', 'meters'] : ['Fahrenheit', 'feet'];
  useOwnPosition();
  return (
    <FormPage buttonText="Save">
      <FormSection title="Observation Name">
        <TextBox name="title" accessibilityLabel="Observation Name" clearButtonMode="while-editing" />
      </FormSection>
      <FormSection title="Add Visuals">
        <SinglePhoto />
        {isEditing && <Note>Note: Visuals cannot be changed after submission</Note>}
      </FormSection>
      <FormSection title="Location">
        <Place isFree />
      </FormSection>
      <FormSection title="Water clarity">
        <RadioScale name="waterClarity" />
      </FormSection>
      <FormSection title="Weather Condition">
        <WeatherRow />
      </FormSection>
      <FormSection title="Water Temp">
        <MeasureRow name="waterTemp" label={`Enter degrees ${degrees}`} accessibilityLabel="Water Temp" />
      </FormSection>
      <FormSection title="Air Temp">
        <MeasureRow name="airTemp" label={`Enter degrees ${degrees}`} accessibilityLabel="Air Temp" />
      </FormSection>
      <FormSection title="Water Depth">
        <MeasureRow name="waterDepth" label={`Enter depth in ${length}`} />
      </FormSection>
      <FormSection title="River Width">
        <MeasureRow name="riverWidth" label={`Width of river in ${length}`} />
      </FormSection>
      <FormSection title="Algae Level">
        <RadioScale name="algaeLevel" />
      </FormSection>
      <FormSection title="Algae Color">
        <RadioList name="algaeColor" options={algaeColorOptions} />
      </FormSection>
      <FormSection title="Smell">
        <CheckList name="smells" options={smellsOptions} />
      </FormSection>
      <FormSection title="Approximate Substrate Grain Size">
        <RadioList name="grainSize" options={grainSizeOptions} />
      </FormSection>
      <FormSection title="Flow">
        <MeasureRow name="flowAmount" accessibilityLabel="Flow" />
      </FormSection>
      <FormSection title="Number of fish caught">
        <CountRow name="fishCaught" accessibilityLabel="Number of fish caught" />
      </FormSection>
      <FormSection title="Number of Fish Seen">
        <CountRow name="fishSeen" accessibilityLabel="Number of Fish Seen" />
      </FormSection>
      <FormSection title="Fish Habitat">
        <CheckList name="fishHabitats" options={fishHabitatsOptions} />
      </FormSection>
      <FormSection title="Hatches">
        <CheckList name="hatches" options={hatchOptions} />
      </FormSection>
      <FormSection title="Concerns">
        <CheckList name="concerns" options={concernsOptions} />
      </FormSection>
      <FormSection title="Add notes">
        <Question title="Notes">
          <TextBox
            multiline
            name="notes"
            accessibilityLabel="Notes"
            placeholder="Please make note of any additional observations"
          />
        </Question>
      </FormSection>
    </FormPage>
  );
};
