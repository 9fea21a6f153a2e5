import { SubSection } from '@libs/ui/forms/FormKit';

import { Estimate, ObservationDetailsButton, Pills, Redds, Scale } from '@/conservation/form/fields/choices';
import { CountRow, MeasureRow, WeatherRow } from '@/conservation/form/fields/measures';
import { Photos } from '@/conservation/form/fields/Photos';
import { FormSection, Question } from '@/conservation/form/fields/texts';
import { Place } from '@/conservation/form/place/Place';
import { GRAIN_SIZE_OPTIONS } from '@/conservation/model/options';

import { FormPage, NotesSection } from './FormPage';

const grainSizes = GRAIN_SIZE_OPTIONS.map((label) => ({ label, value: label }));

/** The conservation programme's form for a water sample. */
export const ObservationFormScreen = () => (
  <FormPage>
    <CountRow name="bottleNumber" label="Bottle Number*" />
    <Photos />
    <FormSection title="Location*">
      <SubSection divided divideStartIndex={1}>
        <Place className="mt-2 mb-1" />
        <MeasureRow inline name="airTemp" label="Air Temp*" />
        <WeatherRow inline label="Weather Condition" />
        <MeasureRow inline name="flowAmount" label="Water Flow" />
        <MeasureRow inline name="waterTemp" label="Water Temp*" />
      </SubSection>
    </FormSection>
    <FormSection title="Waterbody Details">
      <Estimate name="waterDepthScale" measure="depth" leftLabel="Shallowest" rightLabel="Deepest" />
      <Estimate name="riverWidthScale" measure="width" leftLabel="Arm's Length" rightLabel="Football Field" />
      <Question title="Water Clarity*">
        <Scale name="waterClarity" />
      </Question>
      <ObservationDetailsButton name="algaeColors" label="Algae Color" />
      <Question title="Algae Level">
        <Scale isClearable name="algaeLevel" />
      </Question>
    </FormSection>
    <FormSection title="Observation Details">
      <ObservationDetailsButton name="hatches" label="Hatches" />
      <ObservationDetailsButton name="smells" label="Smells" />
      <ObservationDetailsButton name="concerns" label="Concerns" />
      <ObservationDetailsButton name="fishHabitats" label="Fish Habitats" />
      <SubSection divided>
        <CountRow inline name="fishSeen" label="Fish Seen" />
        <CountRow inline name="fishCaught" label="Fish Caught" />
      </SubSection>
      <Redds isClearable title="Presence of redds?" />
      <Question title="Approximate Substrate Grain Size">
        <Pills isClearable name="grainSize" options={grainSizes} />
      </Question>
    </FormSection>
    <NotesSection />
  </FormPage>
);
