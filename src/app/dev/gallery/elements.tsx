import { IconButton } from '@libs/ui/buttons/iconButton/IconButton';
import { StackedIconButton } from '@libs/ui/buttons/iconButton/StackedIconButton';
import { Image } from '@libs/ui/buttons/imageButtons/Image';
import { ImageButton } from '@libs/ui/buttons/imageButtons/ImageButton';
import { SelectedImageButtonWrapper } from '@libs/ui/buttons/imageButtons/SelectedImageButtonWrapper';
import { RenderHtml } from '@libs/ui/display/RenderHtml';
import { ShowMoreTextWrapper } from '@libs/ui/sections/ShowMoreTextWrapper';
import {
  Chip,
  DividerLarge,
  DividerSmall,
  FAB,
  List,
  MoreButton,
  NavigationBack,
  NavigationClose,
  NavigationText,
  ProgressBar,
  SelectableChip,
  ThumbnailSelectCard,
  TriStateCheckbox,
} from '@libs/ui/UiKit';
import { useState } from 'react';
import { View } from 'react-native';

import { samplePicture } from './samplePicture';
import { type GalleryArea, Specimen } from './Specimen';

const text =
  'A gentle river through meadows, with an easy access above the bridge and a portage on the left bank. Watch for the weir after the second bend.';
const html =
  '<p style="color:red">A <b>clear</b> stream with <a href="https://example.com">a guide</a>.</p><ul><li>Trout</li><li>Grayling</li></ul><script>alert(1)</script>';
const nothing = () => undefined;

const Content = () => {
  const [chosen, choose] = useState('river');
  return (
    <>
      <Specimen name="Chip, SelectableChip, TriStateCheckbox">
        {['river', 'lake'].map((name) => (
          <Chip key={name} active={chosen === name} onPress={() => choose(name)}>
            {name}
          </Chip>
        ))}
        {['river', 'lake'].map((name) => (
          <SelectableChip key={name} label={name} isSelected={chosen === name} onPress={() => choose(name)} />
        ))}
        <TriStateCheckbox isChecked isPartial={false} />
        <TriStateCheckbox isChecked={false} isPartial />
        <TriStateCheckbox isChecked={false} isPartial={false} />
      </Specimen>
      <Specimen name="IconButton, StackedIconButton, MoreButton">
        <IconButton accessibilityLabel="Add" />
        <IconButton isMaterialIcon name="layers" elevated accessibilityLabel="Layers" />
        <IconButton isMaterialCommunityIcon name="tune" borderRadius={90} accessibilityLabel="Filters" />
        <IconButton text="3D" borderColor="#8E8E93" accessibilityLabel="3D" />
        <IconButton disabled name="share" accessibilityLabel="Share" />
        <StackedIconButton
          elevated
          data={[
            { name: 'add', accessibilityLabel: 'Zoom in' },
            { name: 'remove', accessibilityLabel: 'Zoom out' },
          ]}
        />
        <MoreButton onPress={nothing} />
      </Specimen>
      <Specimen name="Header buttons">
        <NavigationBack onPress={nothing} />
        <NavigationClose onPress={nothing} />
        <NavigationText text="Save" onPress={nothing} />
      </Specimen>
      <Specimen name="ImageButton">
        {['river', 'lake', 'walk access'].map((name) => (
          <ImageButton
            key={name}
            name={name}
            textTransform="capitalize"
            isSelected={chosen === name}
            onPress={choose}
            image={
              <SelectedImageButtonWrapper isSelected={chosen === name} themeColor="primary">
                <Image source={samplePicture} />
              </SelectedImageButtonWrapper>
            }
          />
        ))}
      </Specimen>
      <Specimen name="ThumbnailSelectCard">
        {['river', 'lake', 'sea'].map((name) => (
          <ThumbnailSelectCard
            key={name}
            label={name}
            thumbnailUrl={samplePicture}
            isSelected={chosen === name}
            onPress={() => choose(name)}
          />
        ))}
      </Specimen>
      <Specimen name="ProgressBar, dividers">
        <View className="w-full gap-3">
          <ProgressBar progress={0} className="mx-0" />
          <ProgressBar progress={40} className="mx-0" accessibilityLabel="Challenge" />
          <DividerLarge />
          <DividerSmall />
        </View>
      </Specimen>
      <Specimen name="List">
        <List>
          <List.Item>Hold the fish flat beside the ruler</List.Item>
          <List.NumberedItem index={2}>Take the photo from above</List.NumberedItem>
        </List>
      </Specimen>
      <Specimen name="ShowMoreTextWrapper, RenderHtml">
        <ShowMoreTextWrapper className="w-full">{text}</ShowMoreTextWrapper>
        <RenderHtml html={html} />
      </Specimen>
      <View className="h-20">
        <FAB accessibilityLabel="Add a journal entry" onPress={nothing} />
      </View>
    </>
  );
};

export const elements: GalleryArea = { title: 'Small controls', Content };
