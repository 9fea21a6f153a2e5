import { getFirstCoordinate } from '@libs/common/geo/readGeometry';
import type { IonIconName } from '@libs/ui/icons';
import { ShowMoreTextWrapper } from '@libs/ui/sections/ShowMoreTextWrapper';
import { ListItem, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import type { Feature } from 'geojson';
import { Text } from 'react-native';

import { PointConditions } from '@/conditions';

import { asText, textOf } from './readFeature';

interface TextSectionProps {
  title: string;
  icon?: IonIconName;
  text: string;
  /** Shown until the user asks for more. Without it the whole text shows. */
  lines?: number;
}

/** Nothing without a text. */
export const TextSection = ({ title, icon = 'document-text-outline', text, lines }: TextSectionProps) =>
  !!text && (
    <ListSection title={title} leftIcon={<SectionIcon name={icon} />}>
      {lines ? (
        <ShowMoreTextWrapper className="p-3" numberOfLines={lines}>
          {text}
        </ShowMoreTextWrapper>
      ) : (
        <SectionText>
          <Text selectable>{text}</Text>
        </SectionText>
      )}
    </ListSection>
  );

export const FactRow = ({ label, value, lines }: { label: string; value: string; lines?: number }) => (
  <ListItem
    multilineValue
    rightChild={
      <Text numberOfLines={lines} className="text-right font-secondary-600 text-14 text-text-neutral-03">
        {value}
      </Text>
    }
  >
    <ListItem.Label>{label}</ListItem.Label>
  </ListItem>
);

export const NO_POSITION = 'Location data unavailable for this place.';

/** The weather where a line or an area begins. */
export const FeatureConditions = ({ feature, poiType }: { feature: Feature; poiType: string }) => {
  const coords = getFirstCoordinate(feature);
  const name = textOf(feature, 'name') || undefined;
  return coords ? (
    <PointConditions
      coords={coords}
      id={asText(feature.id)}
      poiName={name}
      waterBodyName={name}
      poiType={poiType}
    />
  ) : (
    <SectionText>{NO_POSITION}</SectionText>
  );
};
