import { Text as KitText } from '@libs/ui/Text';
import type { TokenName } from '@libs/ui/theme/tokens';
import { FontAwesome, IonIcon, MaterialCommunityIcon, MaterialIcon, useThemeColors } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';

import { type GalleryArea, Specimen } from './Specimen';

const variants = ['display', 'h1', 'h2', 'h3', 'h4', 'p1', 'p2', 'p3', 'p4', 'p5'] as const;
const inks: TokenName[] = [
  'text-neutral-01',
  'text-neutral-02',
  'text-neutral-03',
  'text-neutral-04',
  'text-disabled-01',
  'text-brand-01',
  'text-brand-02',
  'text-brand-03',
  'text-accent-01',
  'text-accent-02',
  'text-accent-03',
  'text-accent-04',
  'text-danger-01',
  'text-success-01',
  'text-warning-03',
];

const Content = () => {
  const colors = useThemeColors();
  const backgrounds = (Object.keys(colors) as TokenName[]).filter((name) => name.startsWith('background'));
  return (
    <>
      <Specimen name="Text">
        {variants.map((type) => (
          <KitText key={type} type={type}>
            {type}{' '}
            <KitText type={type} bold>
              bold
            </KitText>
          </KitText>
        ))}
      </Specimen>
      <Specimen name="Text colours">
        {inks.map((name) => (
          <Text
            key={name}
            aria-disabled={name.includes('disabled')}
            className="font-secondary-600 text-14"
            style={{ color: colors[name] }}
          >
            {name}
          </Text>
        ))}
      </Specimen>
      <Specimen name="Backgrounds">
        {backgrounds.map((name) => (
          <View key={name} className="w-20 gap-1">
            <View
              className="h-8 rounded-lg border border-border-neutral-04"
              style={{ backgroundColor: colors[name] }}
            />
            <Text className="font-secondary-400 text-8 text-text-neutral-03">{name.slice(11)}</Text>
          </View>
        ))}
      </Specimen>
      <Specimen name="Icons">
        <FontAwesome name="water" size={24} />
        <FontAwesome name="image" iconStyle="regular" size={24} />
        <IonIcon name="partly-sunny-outline" className="text-24 text-icon-accent-01" />
        <MaterialIcon name="local-fire-department" className="text-2xl fill-icon-danger-01" />
        <MaterialCommunityIcon name="map-outline" className="text-[28px] text-icon-brand-01" />
      </Specimen>
    </>
  );
};

export const textAndColours: GalleryArea = { title: 'Text and colours', Content };
