import { skipToken, useQuery } from '@apollo/client/react';
import { FLOW_SITE_BY_ID } from '@libs/data-access/operations/flowSites';
import { SubSection } from '@libs/ui/forms/FormKit';
import { Button, IonIcon, MaterialCommunityIcon, useColor, useThemeColors } from '@libs/ui/UiKit';
import { Pressable, Text, View } from 'react-native';

import { useFormNavigation } from '@/journal/catch/form/routes';
import { readableDate } from '@/journal/catch/form/state/catchPayload';
import { useField } from '@/journal/catch/form/state/JournalFormProvider';
import { positionOf } from '@/journal/catch/form/state/startingValues';
import { EditButtonOverlay, MapShell, WaypointMarker } from '@/smallMaps';

import { JournalSection, type SectionProps } from './JournalSection';
import { MoreDetailsButton } from './MoreDetailsButton';

const glyph = { size: 20, className: 'text-text-neutral-02' };

const PlaceMap = ({ disabled }: SectionProps) => {
  const navigation = useFormNavigation();
  const position = positionOf({ latitude: useField('latitude'), longitude: useField('longitude') });
  const pinColor =
    useThemeColors()[useColor('icon-neutral-01' as const, 'icon-accent-on-accent-02' as const)];
  const change = () => navigation.navigate('SelectLocation', { initialCoords: position, goBack: true });
  return (
    <View className="mt-2 mb-1 h-50 w-full overflow-hidden rounded-lg">
      <View pointerEvents="none" className="flex-1">
        <MapShell isStatic initialCoords={position} zoomLevel={11}>
          {position && <WaypointMarker type="journal_entry" coordinates={position} color={pinColor} />}
        </MapShell>
      </View>
      <Pressable
        aria-hidden
        accessible={false}
        tabIndex={-1}
        disabled={disabled}
        onPress={change}
        className="absolute inset-0"
      />
      {position ? (
        <EditButtonOverlay
          accessibilityLabel="Edit the location of your journal entry."
          disabled={disabled}
          onPress={change}
        />
      ) : (
        <View
          pointerEvents="box-none"
          className="absolute inset-0 items-center justify-center gap-3 bg-black/60"
        >
          <Text className="font-primary-700 text-md text-white">No location added</Text>
          <Button variant="primary-02" size="small" onPress={change}>
            <Button.Text>Tap to change</Button.Text>
          </Button>
        </View>
      )}
    </View>
  );
};

export const TimeAndPlace = ({ disabled }: SectionProps) => {
  const navigation = useFormNavigation();
  const flowSiteId = useField('flowSiteId');
  const { data } = useQuery(FLOW_SITE_BY_ID, flowSiteId ? { variables: { flowSiteId } } : skipToken);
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
          label={flowSiteId && data?.flowSite?.name}
          placeholder="Select flow station"
          icon={<MaterialCommunityIcon {...glyph} name="gauge" />}
          disabled={disabled}
          onPress={() => navigation.navigate('FlowStationSelector')}
        />
      </SubSection>
    </JournalSection>
  );
};
