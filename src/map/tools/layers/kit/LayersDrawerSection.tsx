import type { Picture } from '@libs/ui/assets/picture';
import { DividerSmall } from '@libs/ui/display/Dividers';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Dropdown } from './Dropdown';
import { DetailToggleRow, ToggleRow } from './LayerRows';
import type { LayersItem } from './LayersItemEnum';
import { LayersItemIcon } from './LayersItemIcon';
import { LegendImage } from './LegendImage';
import { NativeToggle, type OnToggle } from './NativeToggle';
import { Svg } from './Svg';

interface TitleProps {
  title: string;
  /** With it the title has a switch for the whole page. */
  onTogglePress?: OnToggle;
  toggleValue?: boolean;
  /** No page is marked as new at the moment. */
  isNew?: boolean;
}

const Title = ({ title, onTogglePress, toggleValue = false, isNew = false }: TitleProps) => (
  <View className="min-h-8 flex-row items-center justify-between gap-2">
    <View className="shrink flex-row items-center gap-2">
      <Text accessibilityRole="header" className="shrink font-primary-700 text-20 text-text-neutral-01">
        {title}
      </Text>
      {isNew && (
        <Text className="rounded-full bg-background-accent-01 px-2 py-0.5 font-primary-700 text-12 text-text-on-accent-01">
          NEW
        </Text>
      )}
    </View>
    {onTogglePress && <NativeToggle accessibilityLabel={title} value={toggleValue} onPress={onTogglePress} />}
  </View>
);

/** What the layer looks like on the map, with the tile that stands for it in the drawer. */
const Image = ({ Img, Logo, type }: { Img: Picture; Logo?: Picture; type?: LayersItem }) => (
  <View className="h-40 overflow-hidden rounded-xl">
    <Img aria-hidden resizeMode="cover" style={{ width: '100%', height: '100%' }} />
    {Logo && (
      <View pointerEvents="none" className="absolute inset-0 items-center justify-center">
        <Logo aria-hidden resizeMode="contain" style={{ width: 120, height: 32 }} />
      </View>
    )}
    {type && (
      <View className="absolute bottom-3 left-3 rounded-lg bg-background-neutral-01">
        <LayersItemIcon type={type} />
      </View>
    )}
  </View>
);

interface SubHeaderProps {
  title: string;
  /** No page explains or switches a section by its heading: that is left to the rows. */
  onInfoPress?: () => void;
  onToggle?: OnToggle;
  toggleValue?: boolean;
}

const SubHeader = ({ title, onInfoPress, onToggle, toggleValue = false }: SubHeaderProps) => (
  <View className="mt-2 flex-row items-center gap-2">
    <Text accessibilityRole="header" className="shrink font-primary-700 text-16 text-text-neutral-02">
      {title}
    </Text>
    {onInfoPress && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`About ${title}`}
        hitSlop={13}
        onPress={onInfoPress}
        className="active:opacity-70"
      >
        <MaterialCommunityIcon name="information-outline" size={18} className="text-icon-brand-01" />
      </Pressable>
    )}
    {onToggle && (
      <View className="grow items-end">
        <NativeToggle accessibilityLabel={title} value={toggleValue} onPress={onToggle} />
      </View>
    )}
  </View>
);

/** Also for other texts that explain a layer. */
export const descriptionClassName = 'font-secondary-700 text-15 leading-snug text-text-neutral-03';

const Description = ({ text }: { text: string }) => <Text className={descriptionClassName}>{text}</Text>;

const Divider = () => (
  <View className="my-2">
    <DividerSmall />
  </View>
);

const Page = ({ children }: { children: ReactNode }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      // A page of text alone is scrolled with the keyboard too.
      tabIndex={0}
      className="flex-1 bg-background-neutral-01"
      contentContainerClassName="w-full max-w-150 grow gap-3 self-center px-4 pt-2"
      contentContainerStyle={{ paddingBottom: bottom + 48 }}
    >
      {children}
    </ScrollView>
  );
};

/** A page about one family of layers, made of these parts from the top down. */
export const LayersDrawerSection = Object.assign(Page, {
  Title,
  Image,
  SubHeader,
  Description,
  Divider,
  Svg,
  ToggleRow,
  DetailToggleRow,
  LegendImage,
  Dropdown,
});
