import { FormPhotos } from '@libs/common/app/FormPhotos';
import { classes } from '@libs/common/records/userContent';
import { DrawerTextField } from '@libs/ui/forms/DrawerTextField';
import { Counter, TagInputs, WideToggle } from '@libs/ui/inputs';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ComponentProps, RefObject } from 'react';
import type { TextInput } from 'react-native';

import { type DetailField, type TagField, tagsOf, toggleTag } from '@/waypoints/model/waypointData';
import { changeForm, setDataField, useWaypointForm } from '@/waypoints/model/waypointForm';

export const PublicToggle = ({ onPress }: { onPress: (isPrivate: boolean) => void }) => (
  <WideToggle
    renderContainer
    widthPercentage={50}
    value={useWaypointForm(({ formData }) => !formData.submitForUgc)}
    thumbTextOff="Public"
    thumbTextOn="Private"
    onPress={onPress}
  />
);

export const NameField = ({ next }: { next?: RefObject<TextInput | null> }) => (
  <DrawerTextField
    accessibilityLabel="Waypoint name"
    placeholder="Name"
    value={useWaypointForm(({ formData }) => formData.title)}
    error={useWaypointForm(({ errors }) => errors?.title)}
    onChangeText={(title) => changeForm({ title })}
    returnKeyType={next ? 'next' : 'done'}
    // After the field has closed the keyboard.
    onSubmitEditing={() => setTimeout(() => next?.current?.focus())}
  />
);

export const NotesField = (props: ComponentProps<typeof DrawerTextField>) => (
  <DrawerTextField
    multiline
    accessibilityLabel="Waypoint description"
    placeholder="Write a description about this waypoint"
    value={useWaypointForm(({ formData }) => formData.notes)}
    onChangeText={(notes) => changeForm({ notes })}
    {...props}
  />
);

export const WaypointPhotoUpload = ({ isGalleryFirst }: { isGalleryFirst?: boolean }) => (
  <FormPhotos
    subject="waypoint"
    quality={0.8}
    isGalleryFirst={isGalleryFirst}
    images={useWaypointForm(({ formData }) => formData.images)}
    onChange={(change) => changeForm({ images: change(useWaypointForm.getState().formData.images) })}
  />
);

const Tags = ({ field: { key, tags, limit, itemType } }: { field: TagField }) => {
  const { formData, errors, customTags } = useWaypointForm();
  const chosen = tagsOf(formData.data, key);
  const added = itemType ? customTags[itemType] : [];
  const onTagPress = (tag: string) => setDataField(key, toggleTag(chosen, tag, limit));
  const add = (tag: string) => {
    useWaypointForm.setState({ customTags: { ...customTags, [itemType!]: [...added, tag] } });
    if (!chosen.includes(tag)) onTagPress(tag);
  };
  return (
    <TagInputs
      tags={[...new Set([...tags, ...added])]}
      values={chosen}
      error={key === 'type' ? errors?.type : undefined}
      onPress={onTagPress}
      allowCustomInput={!!itemType}
      itemType={itemType}
      onAddCustomTag={add}
    />
  );
};

/** The control of one detail, without its title. */
export const DetailControl = ({ field }: { field: DetailField }) => {
  const { formData, errors } = useWaypointForm();
  const color = useThemeColors()['text-brand-01'];
  if ('tags' in field) return <Tags field={field} />;
  return (
    <Counter
      {...(field.key === 'class'
        ? { range: classes, placeholder: 'III', error: errors?.class }
        : { min: 1, max: 5, placeholder: '3' })}
      value={String(formData.data[field.key] ?? '')}
      setValue={(value) => setDataField(field.key, value)}
      inputStyles={{ color, fontSize: 24, fontFamily: 'Figtree-Bold', paddingVertical: 0 }}
    />
  );
};
