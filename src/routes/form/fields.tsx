import { FormPhotos } from '@libs/common/app/FormPhotos';
import { toggled } from '@libs/common/format/toggled';
import { TagInputs, WideToggle } from '@libs/ui/inputs';
import { TriStateCheckbox } from '@libs/ui/inputs/TriStateCheckbox';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { featuresOf, getCustomTags, getDefaultTags, type RouteData } from '@/routes/model/routeData';
import { changeForm, changeRouteData, useRouteForm } from '@/routes/model/routeForm';

export const PublicToggle = () => {
  const isPublic = useRouteForm(({ formData }) => formData.submitForUgc);
  const choose = (isPrivate: boolean) => {
    useRouteForm.setState({ errors: null });
    changeForm({ submitForUgc: !isPrivate });
  };
  return <WideToggle value={!isPublic} thumbTextOff="Public" thumbTextOn="Private" onPress={choose} />;
};

export const HideOnMap = ({
  isVisible,
  onChange,
}: {
  isVisible: boolean;
  onChange: (isVisible: boolean) => void;
}) => (
  <Pressable
    accessibilityRole="checkbox"
    accessibilityLabel="Hide on map"
    aria-checked={!isVisible}
    onPress={() => onChange(!isVisible)}
    className="min-h-12 flex-row items-center gap-3 rounded-lg bg-background-neutral-02 px-3 active:opacity-70"
  >
    <TriStateCheckbox isChecked={!isVisible} />
    <Text className="font-primary-600 text-15 text-text-neutral-01">Hide on map</Text>
  </Pressable>
);

export const FeatureTags = ({ opened }: { opened: RouteData }) => {
  const data = useRouteForm(({ formData }) => formData.data);
  const chosen = featuresOf(data);
  // They stay on offer when they are switched off, or the type changes.
  const [customTags, setCustomTags] = useState(() => getCustomTags(opened));
  const onTagPress = (tag: string) =>
    changeRouteData({
      features: toggled(chosen, tag),
    });
  const add = (tag: string) => {
    setCustomTags([...customTags, tag]);
    if (!chosen.includes(tag)) onTagPress(tag);
  };
  return (
    <View className="gap-2">
      <Text className="font-secondary-500 text-14 text-text-neutral-03">Select all that apply</Text>
      <TagInputs
        allowCustomInput
        itemType="feature"
        tags={[...new Set([...getDefaultTags(data), ...customTags])]}
        values={chosen}
        onPress={onTagPress}
        onAddCustomTag={add}
      />
    </View>
  );
};

export const RoutePhotos = ({ isGalleryFirst }: { isGalleryFirst?: boolean }) => (
  <FormPhotos
    subject="route"
    isGalleryFirst={isGalleryFirst}
    images={useRouteForm(({ formData }) => formData.images)}
    onChange={(change) => changeForm({ images: change(useRouteForm.getState().formData.images) })}
  />
);
