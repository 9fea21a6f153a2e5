import { useScheme } from '@libs/ui/theme/useTheme';
import { useContext, useMemo } from 'react';
import { Text } from 'react-native';

import { bodyText } from './answerStyles';
import { EntityLinks } from './EntityLinks';
import { linkifyText } from './linkifyText';

/** One hue for each kind, in shades that can be read on the page. */
const colors = {
  light: { water: '#0e7490', route: '#047857', poi: '#7c3aed' },
  dark: { water: '#22d3ee', route: '#34d399', poi: '#c4b5fd' },
};

/** An answer without markup. The places that it names lead to the map. */
export const LinkifiedText = ({ text }: { text: string }) => {
  const { entitiesMap, open } = useContext(EntityLinks);
  const segments = useMemo(() => linkifyText(text, entitiesMap), [text, entitiesMap]);
  const colorOf = colors[useScheme()];
  return (
    <Text selectable className={bodyText}>
      {segments.map((segment, index) =>
        segment.type === 'text' ? (
          segment.content
        ) : (
          <Text
            key={index}
            accessibilityRole="link"
            onPress={() => open(segment.entity)}
            className="font-secondary-700 underline"
            style={{ color: colorOf[segment.entity.type] }}
          >
            {segment.content}
          </Text>
        ),
      )}
    </Text>
  );
};
