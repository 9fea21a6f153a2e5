import { LayersLandLegendImg, MapPublicLandImg } from '@libs/ui/assets/ImageAssets';
import { Button } from '@libs/ui/Button';
import type { Drawing } from '@libs/ui/buttons/imageButtons/Svg';
import { WeatherIcon } from '@libs/ui/weather/WeatherIcon';
import { useState } from 'react';
import { View } from 'react-native';

import { LayersDrawerSection } from '@/map/tools/layers/kit/LayersDrawerSection';
import { LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';
import { LayersItemIcon } from '@/map/tools/layers/kit/LayersItemIcon';
import { NativeToggle } from '@/map/tools/layers/kit/NativeToggle';
import { SpeciesDrawer } from '@/waters';

import { type GalleryArea, Specimen } from './Specimen';

const Rain: Drawing = ({ width, fill }) => <WeatherIcon icon="wi wi-day-rain" size={width} color={fill} />;

const Rows = () => {
  const [isOn, setOn] = useState(true);
  const [depth, setDepth] = useState('7');
  const toggle = (wanted: boolean) => {
    setOn(wanted);
    return true;
  };
  return (
    <View className="w-full gap-3">
      <LayersDrawerSection.Title isNew title="With a switch" toggleValue={isOn} onTogglePress={toggle} />
      <LayersDrawerSection.SubHeader
        title="Explained"
        onInfoPress={() => setOn(!isOn)}
        toggleValue={isOn}
        onToggle={toggle}
      />
      <LayersDrawerSection.Dropdown
        label="Depth"
        options={['7', '21'].map((value) => ({ value, label: `${value} inches` }))}
        minSelectableItems={1}
        value={depth}
        onChange={setDepth}
      />
      <LayersDrawerSection.DetailToggleRow
        Img={MapPublicLandImg}
        label="With a page of its own"
        description="Says more under the label, over as many lines as it takes."
        value={isOn}
        onToggle={toggle}
        onPress={() => setOn(!isOn)}
      />
      <LayersDrawerSection.ToggleRow
        Svg={Rain}
        label="Refuses to move"
        value={false}
        onToggle={() => false}
      />
      <NativeToggle
        renderContainer
        leftLabel="At the right"
        accessibilityLabel="At the right"
        value={isOn}
        onPress={toggle}
      />
      <LayersDrawerSection.Divider />
      <LayersDrawerSection.LegendImage Img={LayersLandLegendImg} />
    </View>
  );
};

const Species = () => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button variant="subtle-01" onPress={() => setOpen(true)}>
        <Button.Text>Brown Trout</Button.Text>
      </Button>
      {isOpen && (
        <SpeciesDrawer
          speciesTag="Brown Trout"
          states={['Montana', 'Idaho']}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
};

const Content = () => (
  <>
    <Specimen name="LayersItemIcon">
      {Object.values(LayersItemEnum).map((item) => (
        <LayersItemIcon key={item} type={item} />
      ))}
    </Specimen>
    <Specimen name="LayersDrawerSection">
      <Rows />
    </Specimen>
    <Specimen name="SpeciesDrawer">
      <Species />
    </Specimen>
  </>
);

export const layerSettings: GalleryArea = { title: 'Layer settings', Content };
