import { toggled } from '@libs/common/format/toggled';
import { LayersCarpSlamImg } from '@libs/ui/assets/ImageAssets';
import {
  AnimatedTagButton,
  Button,
  FilledButton,
  MapThumbnailButton,
  QuickActionButtonList,
  SaveButton,
  TagButton,
} from '@libs/ui/buttons';
import { ChatButton } from '@libs/ui/buttons/ChatButton';
import { CreateActionButton } from '@libs/ui/buttons/CreateActionButton';
import { FullWidthButton } from '@libs/ui/buttons/FullWidthButton';
import { GlyphButton } from '@libs/ui/buttons/GlyphButton';
import { HeaderButton } from '@libs/ui/buttons/HeaderButton';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { MaterialCommunityIcon, type MaterialCommunityIconName } from '@libs/ui/icons';
import { Text } from '@libs/ui/Text';
import { PlusIcon } from '@libs/ui/UiKit';
import { useState } from 'react';
import { View } from 'react-native';

import { type GalleryArea, Specimen } from './Specimen';

const nothing = () => undefined;
const action = (label: string, name: MaterialCommunityIconName, loading = false) => ({
  label,
  loading,
  icon: <MaterialCommunityIcon name={name} size={20} />,
  onPress: nothing,
});
const actions = [
  action('Measure', 'ruler'),
  action('Directions', 'directions', true),
  action('Set Alert', 'bell-outline'),
  action('Edit', 'pencil'),
  action('Add to Routes', 'map-marker-path'),
  action('Delete', 'trash-can-outline'),
];

const Content = () => {
  const [selected, select] = useState<string[]>(['Scenic']);
  return (
    <>
      <Specimen name="PlainButton, FilledButton, SaveButton, TagButton">
        <Button onPress={nothing}>
          <Text>Plain</Text>
        </Button>
        <FilledButton onPress={nothing}>Filled</FilledButton>
        <FilledButton disabled>Disabled</FilledButton>
        <TagButton text="Class III" />
        <SaveButton onPress={nothing} />
      </Specimen>
      <Specimen name="TextLink, GlyphButton, HeaderButton">
        <TextLink label="See all" onPress={nothing} />
        <TextLink icon="copy" label="Copy" disabled />
        <GlyphButton icon="xmark" accessibilityLabel="Remove" onPress={nothing} />
        <HeaderButton accessibilityLabel="Edit" onPress={nothing}>
          <MaterialCommunityIcon name="pencil" size={20} />
        </HeaderButton>
      </Specimen>
      <Specimen name="AnimatedTagButton">
        {['Scenic', 'Whitewater', 'Family'].map((tag) => (
          <AnimatedTagButton
            key={tag}
            text={tag}
            value={selected.includes(tag)}
            onPress={() => select(toggled(selected, tag))}
          />
        ))}
      </Specimen>
      <Specimen name="QuickActionButtonList">
        <QuickActionButtonList data={actions.slice(0, 3)} />
        <QuickActionButtonList data={actions} />
      </Specimen>
      <Specimen name="MapThumbnailButton">
        <MapThumbnailButton onPress={nothing}>
          <LayersCarpSlamImg style={{ width: '100%', height: '100%' }} />
        </MapThumbnailButton>
      </Specimen>
      <Specimen name="CreateActionButton, FullWidthButton">
        <CreateActionButton text="Create" icon={PlusIcon} />
        <CreateActionButton text="Waypoint" icon={PlusIcon} leftAlignIcon />
        <View className="w-full">
          <FullWidthButton icon={<MaterialCommunityIcon name="pencil" size={20} />} onPress={nothing}>
            <Text>Edit</Text>
          </FullWidthButton>
        </View>
      </Specimen>
      <Specimen name="ChatButton">
        <ChatButton paddingBottom={0} />
      </Specimen>
    </>
  );
};

export const smallButtons: GalleryArea = { title: 'Small buttons', Content };
