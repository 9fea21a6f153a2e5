import { Dropdown } from '@libs/ui/inputs/dropdown/Dropdown';
import type { SelectInputProps } from '@libs/ui/inputs/dropdown/SelectInput';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { DividerSmall, IonIcon, normalize, useThemeColors } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';

import { LineColor } from '@/reels/LineColor';
import {
  portStyleOptions,
  type ReelMapStyle,
  type ReelPortStyle,
  riverLineColorChoices,
} from '@/reels/model/reelChoices';
import { useHasColorChoices, useVudeReelsMapStyleOptions } from '@/reels/model/useColorChoices';
import { useVudeReels } from '@/reels/model/VudeReelsContext';

const MOST_LETTERS = 20;
const labelLook = 'font-secondary-600 text-15 text-text-neutral-01';

const lineColorOptions = riverLineColorChoices.map(({ name, value }) => ({ label: name, value }));
const drawLineColor = ({ value }: { value: string }) => <LineColor color={value} isOption />;

const Choice = ({ label, ...dropdown }: SelectInputProps & { label: string }) => (
  <View className="flex-row items-center justify-between gap-3 py-2">
    <Text className={labelLook}>{label}</Text>
    <Dropdown
      accessibilityLabel={label}
      minSelectableItems={1}
      primaryColor={useThemeColors()['text-neutral-01']}
      containerStyle={{ flex: 1, maxWidth: normalize(160) }}
      dropdownIcon={
        <IonIcon name="chevron-expand-outline" size={22} className="absolute right-2 text-icon-neutral-03" />
      }
      {...dropdown}
    />
  </View>
);

/** The reel's colours, its style and its engraving. */
export const StyleOptions = ({ disabled }: { disabled: boolean }) => {
  const reel = useVudeReels();
  const mapStyleOptions = useVudeReelsMapStyleOptions();
  const hasColorChoices = useHasColorChoices();
  const colors = useThemeColors();
  return (
    <View className="grow gap-2 bg-background-neutral-01 px-6 pt-4 pb-10">
      <View className="mb-4 rounded-xl bg-background-neutral-02 px-4 py-1">
        <Choice
          label="Reel Color"
          options={mapStyleOptions}
          value={reel.mapStyle}
          disabled={disabled}
          onChange={(value) => reel.setMapStyle(value as ReelMapStyle)}
        />
        <DividerSmall />
        <Choice
          label="Reel Style"
          options={portStyleOptions}
          value={reel.portStyle}
          disabled={disabled}
          onChange={(value) => reel.setPortStyle(value as ReelPortStyle)}
        />
        {hasColorChoices && (
          <>
            <DividerSmall />
            <Choice
              label="River Line Color"
              options={lineColorOptions}
              value={reel.lineColor}
              disabled={disabled}
              renderOption={drawLineColor}
              renderSelectedItem={drawLineColor}
              checkStyle={{ color: colors['icon-success'] }}
              onChange={reel.setLineColor}
            />
          </>
        )}
      </View>
      <Text className={labelLook}>Custom Engraving (20 characters max)</Text>
      <CustomTextInputField
        designType="standard"
        hideLabel
        multiline
        containerStyle={{
          borderWidth: 1,
          borderRadius: normalize(8),
          borderColor: colors['border-neutral-01'],
        }}
        placeholder="Add custom engraving here..."
        clearButtonMode="while-editing"
        autoCapitalize="characters"
        maxLength={MOST_LETTERS}
        value={reel.notes}
        disabled={disabled}
        // In capitals some letters become two.
        onChangeText={(text) => reel.setNotes(text.toUpperCase().slice(0, MOST_LETTERS))}
      />
    </View>
  );
};
