import {
  HOME_REGION_OPTIONS,
  REGION_COUNTRY_LABEL,
  REGION_COUNTRY_ORDER,
} from '@libs/common/records/homeRegions';
import { CloseButton } from '@libs/ui/buttons/CloseButton';
import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { LocalSearchInput } from '@libs/ui/inputs/LocalSearchInput';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import { useKeyboardSpace } from '@libs/ui/useKeyboard';
import { useState } from 'react';
import { Pressable, SectionList, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const homeRegionTexts = {
  title: 'Home Region',
  close: 'Close region picker',
  placeholder: 'Search states & regions',
  search: 'Search regions',
};

interface ListProps {
  /** For another region than the user's home. */
  texts?: typeof homeRegionTexts;
  autoFocus?: boolean;
  selectedValue?: string;
  onSelect: (value: string) => void;
  onClose: () => void;
}

const RegionList = ({ texts = homeRegionTexts, autoFocus, selectedValue, onSelect, onClose }: ListProps) => {
  const { top, bottom } = useSafeAreaInsets();
  const keyboardSpace = useKeyboardSpace();
  const [search, setSearch] = useState('');
  const wanted = search.trim().toLowerCase();
  const sections = REGION_COUNTRY_ORDER.map((country) => ({
    title: REGION_COUNTRY_LABEL[country],
    data: HOME_REGION_OPTIONS.filter(
      ({ group, label }) => group === country && label.toLowerCase().includes(wanted),
    ),
  })).filter(({ data }) => data.length > 0);

  return (
    <View className="flex-1 bg-background-neutral-02" style={{ paddingTop: top }}>
      <View className="w-full max-w-160 flex-1 self-center">
        <View className="flex-row items-center justify-between px-4 py-3">
          <Text accessibilityRole="header" className="font-primary-600 text-20 text-text-neutral-01">
            {texts.title}
          </Text>
          <CloseButton accessibilityLabel={texts.close} className="static" onClose={onClose} />
        </View>
        <View className="px-4 pb-2">
          <LocalSearchInput
            autoFocus={autoFocus}
            placeholder={texts.placeholder}
            accessibilityLabel={texts.search}
            onChangeText={setSearch}
          />
        </View>
        <SectionList
          sections={sections}
          keyExtractor={({ value }) => value}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          stickySectionHeadersEnabled={false}
          initialNumToRender={HOME_REGION_OPTIONS.length}
          contentContainerStyle={{ paddingBottom: bottom + 16 + keyboardSpace }}
          renderSectionHeader={({ section }) => (
            <Text
              accessibilityRole="header"
              className="px-4 pt-5 pb-1 font-secondary-600 text-12 tracking-widest text-text-neutral-03 uppercase"
            >
              {section.title}
            </Text>
          )}
          renderItem={({ item: { value, label } }) => {
            const isSelected = value === selectedValue;
            return (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={isSelected ? `${label}, selected` : label}
                onPress={() => {
                  onSelect(value);
                  onClose();
                }}
                className="min-h-12 flex-row items-center justify-between px-4 active:opacity-70"
              >
                <Text
                  className={cn(
                    'font-secondary text-16',
                    isSelected ? 'font-secondary-700 text-text-brand-01' : 'text-text-neutral-01',
                  )}
                >
                  {label}
                </Text>
                {isSelected && <FontAwesome name="check" className="text-16 text-text-brand-01" />}
              </Pressable>
            );
          }}
        />
      </View>
    </View>
  );
};

interface Props extends ListProps {
  visible: boolean;
}

export const RegionPickerModal = ({ visible, ...list }: Props) => (
  <ModalWindow aria-label="Regions" visible={visible} animationType="slide" onRequestClose={list.onClose}>
    <RegionList {...list} />
  </ModalWindow>
);
