import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { PlainDrawer } from '@libs/ui/sheets/PlainDrawer';
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';

import { WaypointPin } from '@/smallMaps';
import { type DetailField, detailFieldsOf, waterFeatures } from '@/waypoints/model/waypointData';
import { formatIconName } from '@/waypoints/model/waypointTypes';

import { DetailControl, NameField, NotesField, PublicToggle, WaypointPhotoUpload } from './fields';
import { useWaypointEditForm, type WaypointFormProps } from './useWaypointEditForm';
import { WaypointColorSelector } from './WaypointColorSelector';
import { WaypointIconGrid } from './WaypointIconGrid';

const hint = 'font-secondary-500 text-13 text-text-neutral-03';

const Section = (props: ComponentProps<typeof ListSection>) => (
  <ListSection contentClassName="gap-4" {...props} />
);

const FieldGroup = ({ field }: { field: DetailField }) => (
  <View role="group" aria-label={field.title} className="gap-2">
    <View className="flex-row flex-wrap items-baseline gap-x-2">
      <Text className="font-primary-600 text-15 text-text-neutral-01">{field.title}</Text>
      {field.description && <Text className={hint}>{field.description}</Text>}
    </View>
    <DetailControl field={field} />
  </View>
);

/** Makes a waypoint, or edits one. The map stays live behind it, and a tap there moves the pin. */
export const WaypointEditDrawer = ({ onClose, ...props }: WaypointFormProps & { onClose: () => void }) => {
  const isTandrelMode = useAmplitudeFeatureFlag('ugc-points');
  const { formData, type, color, ...form } = useWaypointEditForm({ ...props, isTandrelMode });
  return (
    <PlainDrawer
      hasFooter
      title={props.waypoint ? 'Edit Waypoint' : 'Create Waypoint'}
      subIcon={<WaypointPin type={type} color={color} size={30} />}
      subTitle={
        <Text numberOfLines={1} className="shrink font-secondary-600 text-15 text-text-neutral-02">
          {formatIconName(type)}
        </Text>
      }
      onClose={onClose}
    >
      {isTandrelMode && <PublicToggle onPress={form.setPrivate} />}
      <Section title="Name">
        <NameField />
      </Section>
      <Section title="Type">
        <WaypointIconGrid icons={form.icons} selectedIcon={type} onSelect={form.onTypeSelect} />
        {isTandrelMode && detailFieldsOf(type).map((field) => <FieldGroup key={field.key} field={field} />)}
      </Section>
      {isTandrelMode && type === 'rapids' && (
        <Section title={waterFeatures.title} contentClassName="gap-2">
          <Text className={hint}>{waterFeatures.description}</Text>
          <DetailControl field={waterFeatures} />
        </Section>
      )}
      <Section title="Description">
        <NotesField />
      </Section>
      {!(isTandrelMode && formData.submitForUgc) && (
        <Section title="Color">
          <WaypointColorSelector selectedColor={color} onSelect={form.onColorSelect} />
        </Section>
      )}
      <Section title="Photos" leftIcon={<SectionIcon name="camera-outline" />}>
        <WaypointPhotoUpload />
      </Section>
    </PlainDrawer>
  );
};
