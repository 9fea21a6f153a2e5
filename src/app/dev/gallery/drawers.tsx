import { toggled } from '@libs/common/format/toggled';
import { Drawer } from '@libs/ui/sheets/Drawer';
import { DrawerBackdrop } from '@libs/ui/sheets/DrawerBackdrop';
import {
  CollapsibleTabBar,
  DrawerHandle,
  DrawerHeader,
  DrawerSubSectionHeader,
  FilterDrawerHeader,
  SelectableGroup,
} from '@libs/ui/sheets/DrawerKit';
import type { SheetHandle } from '@libs/ui/sheets/SheetHandle';
import { Button } from '@libs/ui/UiKit';
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';

import { CollapsibleSample, sampleTabs } from './CollapsibleSample';
import { type GalleryArea, Specimen } from './Specimen';

const species = ['Brown Trout', 'Rainbow Trout', 'Cutthroat Trout', 'Mountain Whitefish'];

const Group = () => {
  const [selected, setSelected] = useState(['Brown Trout', 'Cutthroat Trout']);
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View className="w-full">
      <SelectableGroup
        groupName="Common"
        items={species.map((label) => ({ id: label, label }))}
        selectedItems={selected}
        isExpanded={isExpanded}
        onToggleExpand={() => setExpanded(!isExpanded)}
        onToggleAll={(labels) => setSelected(selected.length === labels.length ? [] : labels)}
        onToggleItem={(label) => setSelected(toggled(selected, label))}
      />
    </View>
  );
};

const Sheets = () => {
  const tall = useRef<SheetHandle>(null);
  const [tallIndex, setTallIndex] = useState(-1);
  const small = useRef<SheetHandle>(null);
  return (
    <>
      <Button onPress={() => tall.current?.snapToIndex(2)}>
        <Button.Text>Open a drawer</Button.Text>
      </Button>
      <Button variant="subtle-01" onPress={() => small.current?.present()}>
        <Button.Text>Open a floating sheet</Button.Text>
      </Button>
      <Text className="font-secondary-500 text-14 text-text-neutral-03">{`Rests at ${tallIndex}`}</Text>
      <Drawer
        setRef={(sheet) => (tall.current = sheet)}
        snapPoints={['23%', '23%', '60%', '100%']}
        onChange={setTallIndex}
      >
        <CollapsibleSample drawerRef={tall} />
      </Drawer>
      <Drawer
        setRef={(sheet) => (small.current = sheet)}
        snapPoints={['20%']}
        renderBackdrop={DrawerBackdrop}
        detached
      >
        <DrawerHandle />
        <View className="p-4">
          <Text className="font-primary-500 text-16 text-text-neutral-01">Edit, share or delete</Text>
        </View>
      </Drawer>
    </>
  );
};

const Content = () => {
  const [activeIndex, setActiveIndex] = useState(0);
  return (
    <>
      <Specimen name="Drawer">
        <Sheets />
      </Specimen>
      <Specimen name="DrawerHandle, DrawerHeader">
        <View className="w-full">
          <DrawerHandle />
          <DrawerHeader
            title="Madison River from Quake Lake to Ennis Lake, with Hebgen Dam and the channels below Varney Bridge"
            onClose={() => undefined}
          />
        </View>
      </Specimen>
      <Specimen name="FilterDrawerHeader, DrawerSubSectionHeader">
        <View className="w-full gap-4">
          <FilterDrawerHeader title="Species" showClear onClear={() => undefined} onClose={() => undefined} />
          <DrawerSubSectionHeader title="By how often they occur" />
        </View>
      </Specimen>
      <Specimen name="SelectableGroup">
        <Group />
      </Specimen>
      <Specimen name="CollapsibleTabBar">
        <View className="w-full">
          <CollapsibleTabBar
            routes={sampleTabs}
            activeIndex={activeIndex}
            onTabPress={setActiveIndex}
            badges={{ pointsOfInterest: 12 }}
          />
        </View>
      </Specimen>
    </>
  );
};

export const drawers: GalleryArea = { title: 'Drawers', Content };
