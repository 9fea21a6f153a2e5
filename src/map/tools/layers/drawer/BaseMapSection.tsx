import { ImageButton } from '@libs/ui/buttons/imageButtons/ImageButton';
import { SelectedImageButtonWrapper } from '@libs/ui/buttons/imageButtons/SelectedImageButtonWrapper';
import { normalize } from '@libs/ui/theme/normalize';
import { View } from 'react-native';

import { useMapLayersContext, useMapLayersStore } from '@/map/state/MapLayersContext';
import { mapStyles } from '@/map/state/styles/mapStyles';
import { selectMapStyle } from '@/map/tools/layers/selectMapStyle';

/** All three fit on the narrowest phone. */
const buttonStyle = { paddingHorizontal: normalize(5), flexShrink: 1 } as const;
const nameStyle = { fontFamily: 'Figtree-Bold', fontSize: normalize(14) };

/** The base maps to choose from. */
export const BaseMapSection = () => {
  const layers = useMapLayersStore();
  const current = useMapLayersContext(({ mapStyleObject }) => mapStyleObject.name);
  return (
    <View className="flex-row justify-center py-2">
      {mapStyles.map(({ name, icon: Icon }) => (
        <ImageButton
          key={name}
          name={name}
          isSelected={name === current}
          style={buttonStyle}
          nameStyle={nameStyle}
          onPress={() => selectMapStyle(layers, name)}
          image={
            <SelectedImageButtonWrapper
              isSelected={name === current}
              themeColor="primary"
              style={{ height: 68, width: 95, maxWidth: '100%' }}
            >
              <Icon
                aria-hidden
                resizeMode="cover"
                style={{ width: '100%', height: '100%', borderRadius: 8 }}
              />
            </SelectedImageButtonWrapper>
          }
        />
      ))}
    </View>
  );
};
