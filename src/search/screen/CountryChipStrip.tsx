import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/UiKit';
import { Pressable, ScrollView, Text } from 'react-native';

import { searchCountries } from '@/search/model/countries';
import { useWaterSearch } from '@/search/state/WaterSearchContext';

export const CountryChipStrip = () => {
  const selectedCountry = useWaterSearch((search) => search.selectedCountry);
  const setSelectedCountry = useWaterSearch((search) => search.setSelectedCountry);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={{ flexGrow: 0, flexShrink: 0 }}
      contentContainerStyle={{ gap: 8, paddingHorizontal: 16, paddingVertical: 8 }}
    >
      {searchCountries.map(({ code, flag, label }) => {
        const isSelected = code === selectedCountry;
        return (
          <Pressable
            key={code}
            role="button"
            accessibilityLabel={`Filter results by country: ${label}`}
            {...choiceState(isSelected)}
            className={cn(
              'min-h-9 flex-row items-center gap-1.5 rounded-full border px-3',
              isSelected ? 'border-transparent bg-background-brand-01' : 'border-border-neutral-01',
            )}
            onPress={() => !isSelected && setSelectedCountry(code)}
          >
            <Text className="text-14 text-text-neutral-02">{flag}</Text>
            <Text
              className={cn(
                'font-secondary-600 text-14',
                isSelected ? 'text-text-brand-on-brand-01' : 'text-text-neutral-02',
              )}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
};
