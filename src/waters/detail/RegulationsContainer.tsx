import { ampli } from '@libs/data-access/ampli';
import { IonIcon } from '@libs/ui/icons';
import { ShowMore } from '@libs/ui/sections/ShowMore';
import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';

import type { Resource } from '@/waters/model/resources';
import { analyticsOf, type Water } from '@/waters/model/Water';

import { DetailSection, ShortList } from './DetailSection';
import { LinkCard } from './LinkCard';

const FOLDED_LINES = 3;
const LINE_HEIGHT = 22;

interface About {
  water: Water;
  regulationType: 'state' | 'special';
}

const Regulation = ({ regulation, water, regulationType }: About & { regulation: Resource }) => {
  const { id, name, description, url, isFlagged } = regulation;
  const { fontScale } = useWindowDimensions();
  const [lines, setLines] = useState(0);
  const [isExpanded, setExpanded] = useState(false);
  const canExpand = lines > FOLDED_LINES;
  const { waterbody_id, waterbody_name } = analyticsOf(water);
  const about = {
    regulation_id: String(id ?? ''),
    regulation_name: name,
    regulation_type: regulationType,
    waterbody_id,
    waterbody_name,
  };
  const toggle = () => {
    if (!isExpanded) ampli.waterbodyDetailRegSeeMore(about);
    setExpanded(!isExpanded);
  };
  return (
    <View className="flex-row gap-1">
      {!!isFlagged && (
        <IonIcon
          name="flag"
          size={22}
          accessibilityLabel="Flagged"
          role="img"
          className="text-text-brand-01"
        />
      )}
      <View className="flex-1">
        <Text
          selectable
          numberOfLines={canExpand && !isExpanded ? FOLDED_LINES : undefined}
          // By its height, before it is folded: a browser doesn't tell the lines of a text.
          onLayout={({ nativeEvent: { layout } }) =>
            setLines((counted) => counted || Math.round(layout.height / (LINE_HEIGHT * fontScale)))
          }
          className="font-secondary-600 text-15 text-text-neutral-01"
          style={{ lineHeight: LINE_HEIGHT }}
        >
          {name?.trim() ? `${name.trim()}: ` : ''}
          <Text className="font-secondary-500 text-text-neutral-02">{description?.trim()}</Text>
        </Text>
        {canExpand && <ShowMore hideArrow expanded={isExpanded} handlePress={toggle} />}
        <LinkCard type="web" data={url} onPress={() => ampli.waterbodyDetailRegWebViewed(about)} />
      </View>
    </View>
  );
};

export const RegulationsContainer = ({
  title,
  regulations,
  paddingTop,
  ...about
}: About & { title: string; regulations: Resource[]; paddingTop?: number }) => (
  <DetailSection divided title={title} paddingTop={paddingTop}>
    <ShortList
      noun="Regulations"
      items={regulations}
      renderItem={(regulation) => <Regulation regulation={regulation} {...about} />}
    />
  </DetailSection>
);
