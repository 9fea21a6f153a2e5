import { ampli } from '@libs/data-access/ampli';
import { RenderHtml } from '@libs/ui/display/RenderHtml';
import { Spinner } from '@libs/ui/display/Spinner';
import { ShowMore } from '@libs/ui/sections/ShowMore';
import { normalize } from '@libs/ui/theme/normalize';
import type { StyledThemeColor } from '@libs/ui/theme/styled/StyledTheme';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { View } from 'react-native';

import { analyticsOf, isKnown, type Water } from '@/waters/model/Water';

import { DetailSection, type SectionFrame } from './DetailSection';

/** In characters of its HTML. */
const LONGEST_UNFOLDED = 500;

interface Props extends SectionFrame {
  water: Water;
  isLoading: boolean;
  /** For analytics: where the text stands. */
  sectionTitle?: string;
  /** Of the sign that it is on its way. */
  themeColor?: StyledThemeColor;
  /** Behind the text, and what a folded one fades into. */
  bgColor?: string;
  /** Shows a long text whole. */
  noMask?: boolean;
}

export const Description = ({
  water,
  isLoading,
  sectionTitle = '',
  themeColor,
  bgColor,
  noMask = false,
  ...frame
}: Props) => {
  const { colors } = useStyledTheme();
  const ground = useThemeColors()['background-neutral-01'];
  const [isExpanded, setExpanded] = useState(false);
  const { description } = water;
  const isLong = !noMask && (description?.length ?? 0) > LONGEST_UNFOLDED;
  const isFolded = isLong && !isExpanded;
  const hasText = typeof description === 'string' || isKnown(water);
  // The page says at its top why nothing has come.
  if (!hasText && !isLoading) return null;
  const toggle = () => {
    const { waterbody_id, waterbody_name } = analyticsOf(water);
    if (!isExpanded)
      ampli.waterbodyDetailDescriptionSeeMore({
        waterbody_id,
        waterbody_name,
        description_see_more_section: sectionTitle,
      });
    setExpanded(!isExpanded);
  };
  return (
    <DetailSection title="Description" {...frame}>
      {hasText ? (
        <View
          className="overflow-hidden"
          style={{ maxHeight: isFolded ? normalize(160, 'height') : undefined, backgroundColor: bgColor }}
        >
          <RenderHtml html={description} fallbackText="Coming soon" />
          {isFolded && (
            <LinearGradient
              pointerEvents="none"
              colors={[`${ground}00`, bgColor ?? ground]}
              style={{ position: 'absolute', right: 0, bottom: 0, left: 0, height: '60%' }}
            />
          )}
        </View>
      ) : (
        <Spinner
          size="large"
          label="Loading description."
          className="py-6"
          {...(themeColor && { color: colors[themeColor] })}
        />
      )}
      {isLong && <ShowMore hideArrow expanded={isExpanded} handlePress={toggle} />}
    </DetailSection>
  );
};
