import { ampli } from '@libs/data-access/ampli';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { IonIcon } from '@libs/ui/UiKit';
import { useCloseKey } from '@libs/ui/useCloseKey';
import { useContext, useRef } from 'react';
import { Pressable, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VudeReelsContext } from '@/reels/model/VudeReelsContext';
import { SEARCH_PLACEHOLDER } from '@/search/bar/SearchBar';
import { NO_LOCATION } from '@/search/state/createWaterSearchStore';
import { useWaterSearch, useWaterSearchStore } from '@/search/state/WaterSearchContext';

import type { SearchRouteProps } from './SearchRouteProps';

export const SearchHeader = ({ navigation, route }: SearchRouteProps) => {
  const { top } = useSafeAreaInsets();
  const { setSearchQuery, setSelectedLocation } = useWaterSearchStore().getState();
  const searchQuery = useWaterSearch((search) => search.searchQuery);
  const town = useWaterSearch((search) => search.selectedLocation.name);
  const reel = useContext(VudeReelsContext);
  const field = useRef<TextInput>(null);
  const isOverMap = route.params?.prevScreen === 'Map';

  const close = () => {
    if (!navigation.isFocused()) return false;
    if (isOverMap) ampli.mapSearchCancel();
    navigation.goBack();
    setSearchQuery('');
    setSelectedLocation(NO_LOCATION);
    reel?.setIsSearchingWaters(false);
    return true;
  };
  useCloseKey(close);

  const clear = () => {
    setSearchQuery('');
    field.current?.focus();
  };

  return (
    <View className="bg-background-neutral-01 px-4 pb-1" style={{ paddingTop: top + 8 }}>
      <View className="flex-row items-center rounded-xl bg-background-neutral-02">
        <Pressable
          role="button"
          accessibilityLabel="Close search"
          className="size-11 items-center justify-center"
          onPress={close}
        >
          <IonIcon name="chevron-back" size={24} />
        </Pressable>
        <CustomTextInputField
          autoFocus
          hideLabel
          showHideKeyboard
          testID="SEARCH.INPUT"
          inputRef={field}
          value={searchQuery}
          placeholder={town || SEARCH_PLACEHOLDER}
          autoCorrect={false}
          returnKeyType="search"
          clearButtonMode="never"
          containerStyle={{ flex: 1, width: 'auto', height: 44 }}
          style={{ fontFamily: 'Rubik-Medium', fontSize: 16 }}
          onChangeText={setSearchQuery}
          onFocus={() => isOverMap && ampli.mapSearchTapped()}
        />
        {searchQuery !== '' && (
          <Pressable
            role="button"
            accessibilityLabel="Clear search"
            className="size-11 items-center justify-center"
            onPress={clear}
          >
            <IonIcon name="close-circle" size={20} className="text-text-neutral-03" />
          </Pressable>
        )}
      </View>
    </View>
  );
};
