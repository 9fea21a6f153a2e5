import { BorderedSection } from '@libs/ui/forms/BorderedSection';
import { DrawerScrollView } from '@libs/ui/sheets/DrawerScrollView';
import { type ReactNode, useRef } from 'react';
import { Text, type TextInput, View } from 'react-native';

import {
  DetailControl,
  NameField,
  NotesField,
  PublicToggle,
  WaypointPhotoUpload,
} from '@/waypoints/form/fields';
import { useWaypointEditForm, type WaypointFormProps } from '@/waypoints/form/useWaypointEditForm';
import { ColorSwatches } from '@/waypoints/form/WaypointColorSelector';
import { type DetailField, detailFieldsOf, waterFeatures } from '@/waypoints/model/waypointData';
import { useWaypointForm } from '@/waypoints/model/waypointForm';

import { Section, TypeButtons } from './parts';

/** By type and field: titles that say more here. */
const titles: Record<string, string> = {
  'play spot class': 'Play Spot Class',
  'boat ramp difficulty': 'Boat Ramp Difficulty',
  'walk access difficulty': 'Walk Access Difficulty',
};

const Framed = ({ type, field, children }: { type: string; field: DetailField; children?: ReactNode }) => (
  <BorderedSection
    title={titles[`${type} ${field.key}`] ?? field.title}
    description={field.description}
    error={useWaypointForm(({ errors }) => field.key in (errors ?? {}))}
  >
    <DetailControl field={field} />
    {children}
  </BorderedSection>
);

/** Where a type has kinds, its other details stand within the frame of those. */
const TypeFields = ({ type }: { type: string }) => {
  const fields = detailFieldsOf(type);
  const frames = fields.map((field) => <Framed key={field.key} type={type} field={field} />);
  return fields[0]?.key === 'type' ? (
    <Framed type={type} field={fields[0]}>
      {frames.slice(1)}
    </Framed>
  ) : (
    frames
  );
};

/**
 * The form with a choice between public and private, in sections that fold. No screen shows it: the map has
 * `WaypointEditDrawer`.
 */
export const WaypointDrawerFormTD = (props: WaypointFormProps) => {
  const { formData, type, color, ...form } = useWaypointEditForm({
    ...props,
    isTandrelMode: true,
    defaultType: 'default',
  });
  const notes = useRef<TextInput>(null);
  return (
    <DrawerScrollView keyboardShouldPersistTaps="handled">
      <View className="gap-3 pb-30">
        <PublicToggle onPress={form.setPrivate} />
        <Section title="Waypoint Name*">
          <NameField next={notes} />
        </Section>
        <Section title="Waypoint Type*">
          <TypeButtons icons={form.icons} selected={type} onSelect={form.onTypeSelect} moreText="View More" />
          <TypeFields type={type} />
        </Section>
        {type === 'rapids' && (
          <Section title={waterFeatures.title}>
            <Text className="font-secondary-500 text-13 text-text-neutral-03">
              {waterFeatures.description}
            </Text>
            <DetailControl field={waterFeatures} />
          </Section>
        )}
        <Section title="Description">
          <NotesField inputRef={notes} />
        </Section>
        {!formData.submitForUgc && (
          <Section title="Select Color">
            <ColorSwatches selectedColor={color} onSelect={form.onColorSelect} />
          </Section>
        )}
        <Section title="Upload Photos">
          <WaypointPhotoUpload isGalleryFirst />
        </Section>
      </View>
    </DrawerScrollView>
  );
};
