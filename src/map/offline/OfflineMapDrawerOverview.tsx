import { FeedbackButton } from '@libs/ui/buttons/FeedbackButton';
import { ImageButton } from '@libs/ui/buttons/imageButtons/ImageButton';
import { SelectedImageButtonWrapper } from '@libs/ui/buttons/imageButtons/SelectedImageButtonWrapper';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { ListSection } from '@libs/ui/sheets/list/ListSection';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { useMapLayersContext, useMapLayersStore } from '@/map/state/MapLayersContext';
import { mapStyles } from '@/map/state/styles/mapStyles';

import { downloadQuality } from './downloadVisibleArea';

const qualities = Object.keys(downloadQuality) as (keyof typeof downloadQuality)[];
const row = 'flex-row rounded-lg bg-background-neutral-02 p-2';

interface ChoiceProps {
  name: string;
  isSelected: boolean;
  onPress: () => void;
  children: ReactNode;
}

const Choice = ({ children, ...button }: ChoiceProps) => (
  <ImageButton
    {...button}
    style={{ flex: 1, paddingHorizontal: 4, opacity: 1 }}
    image={
      <SelectedImageButtonWrapper
        isSelected={button.isSelected}
        themeColor="secondary"
        style={{
          alignSelf: 'stretch',
          alignItems: 'center',
          justifyContent: 'center',
          height: normalize(60),
        }}
      >
        {children}
      </SelectedImageButtonWrapper>
    }
  />
);

const NameField = () => {
  const { setChangeTitle } = useMapStore().getState();
  const [isFocused, setFocused] = useState(false);
  return (
    <CustomTextInputField
      isBottomSheet
      hideLabel
      designType="filled"
      placeholder="Name of Offline Map"
      backgroundColor={useThemeColors()['background-neutral-01']}
      clearButtonMode="always"
      returnKeyType="done"
      value={useMapContext((map) => map.changeTitle)}
      onChangeText={setChangeTitle}
      isFocused={isFocused}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
    />
  );
};

/** The name, base map and quality of a download. The map shows the base map at once, but doesn't keep it. */
export const OfflineMapDrawerOverview = () => {
  const { setQualityDownloadSelection } = useMapStore().getState();
  const { setMapStyleObject } = useMapLayersStore().getState();
  const chosenQuality = useMapContext((map) => map.qualityDownloadSelection);
  const chosenStyle = useMapLayersContext((layers) => layers.mapStyleObject.name);
  return (
    <View className="gap-5">
      <ListSection title="Map Name" contentClassName="rounded-lg bg-background-neutral-02 p-2">
        <NameField />
      </ListSection>
      <ListSection title="Base Map Selection" contentClassName={row}>
        {mapStyles.map((style) => (
          <Choice
            key={style.name}
            name={style.name}
            isSelected={style.name === chosenStyle}
            onPress={() => setMapStyleObject(style)}
          >
            <style.icon aria-hidden resizeMode="cover" style={{ width: '100%', height: '100%' }} />
          </Choice>
        ))}
      </ListSection>
      <ListSection title="Quality" contentClassName={row}>
        {qualities.map((quality) => (
          <Choice
            key={quality}
            name={quality}
            isSelected={quality === chosenQuality}
            onPress={() => setQualityDownloadSelection(quality)}
          >
            <MaterialCommunityIcon name={downloadQuality[quality].icon} size={36} />
          </Choice>
        ))}
      </ListSection>
      <FeedbackButton />
    </View>
  );
};
