import { FontAwesome } from '@libs/ui/UiKit';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import type { WaterSearchItem } from '@/search/model/records';

import { ResultGroup } from './ResultGroup';
import { ResultsHeading } from './ResultsHeading';

const sections = [
  { key: 'places', title: 'Cities & Places', limit: 3 },
  { key: 'waterBodies', title: 'Water Bodies', limit: 5 },
  { key: 'pois', title: 'Points of Interest', limit: 5 },
];

const sectionOf = ({ type }: WaterSearchItem) => {
  if (type === 'mapboxLocation' || type === 'coordinates') return 'places';
  return type === 'POI' || type === 'FLOW' ? 'pois' : 'waterBodies';
};

interface Props {
  searchQuery: string;
  resultsData: WaterSearchItem[];
  onPress?: (item: WaterSearchItem) => void;
  resultClassName?: string;
}

/** What a text has found, by kind. Each section shows its first few until the user asks for the rest. */
export const ResultSections = ({ searchQuery, resultsData, onPress, resultClassName }: Props) => {
  const [expanded, setExpanded] = useState<Record<string, boolean>>({});
  const [shownQuery, setShownQuery] = useState(searchQuery);
  if (shownQuery !== searchQuery) {
    setShownQuery(searchQuery);
    setExpanded({});
  }

  return sections.map(({ key, title, limit }) => {
    const items = resultsData.filter((item) => sectionOf(item) === key);
    if (items.length === 0) return null;
    const hidden = items.length - limit;
    const isExpanded = !!expanded[key];
    return (
      <View key={key}>
        <ResultsHeading title={title} />
        <ResultGroup
          items={isExpanded ? items : items.slice(0, limit)}
          onPress={onPress}
          resultClassName={resultClassName}
        />
        {hidden > 0 && (
          <Pressable
            role="button"
            accessibilityLabel={`Show ${isExpanded ? 'fewer' : `${hidden} more`} ${title} results`}
            className="min-h-11 flex-row items-center justify-center gap-2"
            onPress={() => setExpanded({ ...expanded, [key]: !isExpanded })}
          >
            <Text className="font-secondary-600 text-14 text-text-accent-01">
              {isExpanded ? 'Show less' : `${hidden} more`}
            </Text>
            <FontAwesome
              name={isExpanded ? 'chevron-up' : 'chevron-down'}
              size={12}
              className="text-text-accent-01"
            />
          </Pressable>
        )}
      </View>
    );
  });
};
