import { skipToken, useQuery } from '@apollo/client/react';
import { FLOW_SITE_BY_ID } from '@libs/data-access/operations/flowSites';
import { SubSection } from '@libs/ui/forms/FormKit';
import { IonIcon, MaterialCommunityIcon } from '@libs/ui/UiKit';

import { useFormNavigation } from '@/journal/catch/form/routes';
import { readableDate } from '@/journal/catch/form/state/catchPayload';
import { useJournalEntryForm } from '@/journal/catch/form/state/JournalEntryFormProvider';
import { useField } from '@/journal/catch/form/state/JournalFormProvider';
import { positionOf } from '@/journal/catch/form/state/startingValues';
import { CatchMarker, PlaceField } from '@/smallMaps';

import { JournalSection, type SectionProps } from './JournalSection';
import { MoreDetailsButton } from './MoreDetailsButton';

const glyph = { size: 20, className: 'text-text-neutral-02' };

const PlaceMap = ({ disabled }: SectionProps) => {
  const navigation = useFormNavigation();
  const position = positionOf({ latitude: useField('latitude'), longitude: useField('longitude') });
  const change = () => navigation.navigate('SelectLocation', { initialCoords: position, goBack: true });
  return (
    <PlaceField
      className="mt-2 mb-1"
      position={position}
      onChange={change}
      editLabel="Edit the location of your journal entry."
      disabled={disabled}
    >
      {position && <CatchMarker coordinates={position} />}
    </PlaceField>
  );
};

export const TimeAndPlace = ({ disabled }: SectionProps) => {
  const navigation = useFormNavigation();
  const flowSiteId = useField('flowSiteId');
  const { data } = useQuery(FLOW_SITE_BY_ID, flowSiteId ? { variables: { flowSiteId } } : skipToken);
  // Without a signal a saved catch still knows its station.
  const saved = useJournalEntryForm(({ entry }) => entry?.flowSite);
  const station = data?.flowSite ?? (String(saved?.id) === flowSiteId ? saved : undefined);
  return (
    <JournalSection title="Time & Place">
      <MoreDetailsButton
        name="dateObject"
        label={readableDate(useField('dateObject'))}
        placeholder="Select datetime"
        icon={<IonIcon {...glyph} name="calendar-outline" />}
        disabled={disabled}
        onPress={() => navigation.navigate('DateTimeSelector')}
      />
      <SubSection divided divideStartIndex={1}>
        <PlaceMap disabled={disabled} />
        <MoreDetailsButton
          inline
          name="river"
          label={useField('river')}
          placeholder="Select waterbody"
          icon={<MaterialCommunityIcon {...glyph} name="waves" />}
          disabled={disabled}
          onPress={() => navigation.navigate('WaterbodySelector')}
        />
        <MoreDetailsButton
          inline
          capitalizeLabels
          name="flowSiteId"
          label={flowSiteId && station?.name}
          placeholder="Select flow station"
          icon={<MaterialCommunityIcon {...glyph} name="gauge" />}
          disabled={disabled}
          onPress={() => navigation.navigate('FlowStationSelector')}
        />
      </SubSection>
    </JournalSection>
  );
};
