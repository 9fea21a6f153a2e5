import { useJournalEntryForm } from '@/journal/catch/form/state/JournalEntryFormProvider';
import { useField, useJournalForm } from '@/journal/catch/form/state/JournalFormProvider';
import { positionOf } from '@/journal/catch/form/state/startingValues';
import { resolvedSpeciesForDisplay } from '@/journal/model/catchLabels';
import { FlowStationSearchView, HydrologySearchView, searchAround, SpeciesSearchView } from '@/search';

import { usePick } from './usePick';

export const SpeciesSearchWrapper = () => {
  const pick = usePick();
  const answer = useJournalEntryForm((state) => state.fishMeasuringResponse);
  const considered = Object.keys(answer?.full_species_dict ?? {});
  return (
    <SpeciesSearchView
      selectedSpecies={resolvedSpeciesForDisplay(useField('species'), answer?.species)}
      suggestedSpecies={considered.map((name) => ({
        id: name,
        nameCommon: name,
        occurrenceGrouping: name,
        speciesCode: name,
      }))}
      onResultPress={({ nameCommon }) => pick({ species: nameCommon ?? '' })}
    />
  );
};

export const HydrologySearchWrapper = () => {
  const pick = usePick();
  const place = positionOf(useJournalForm().getValues());
  return (
    <HydrologySearchView
      searchConfig={searchAround(place && { longitude: place[0], latitude: place[1] })}
      onResultPress={({ id, name }) => pick({ bodyOfWaterId: String(id), river: name })}
    />
  );
};

export const FlowStationsSearchWrapper = () => {
  const pick = usePick();
  const values = useJournalForm().getValues();
  return (
    <FlowStationSearchView
      bodyOfWaterId={values.bodyOfWaterId ?? ''}
      bodyOfWaterName={values.river ?? ''}
      selectedLocationCoords={positionOf(values)}
      onResultPress={({ id }) => pick({ flowSiteId: String(id) })}
    />
  );
};
