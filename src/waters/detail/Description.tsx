import { ampli } from '@libs/data-access/ampli';
import { RenderHtml } from '@libs/ui/display/RenderHtml';
import { Spinner } from '@libs/ui/display/Spinner';
import { ShowMore } from '@libs/ui/sections/ShowMore';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { View } from 'react-native';

import { analyticsOf, isKnown, type Water } from '@/waters/model/Water';

import { DetailSection } from './DetailSection';

/** In characters of its HTML. */
const LONGEST_UNFOLDED = 500;

export const Description = ({ water, isLoading }: { water: Water; isLoading: boolean }) => {
  const ground = useThemeColors()['background-neutral-01'];
  const [isExpanded, setExpanded] = useState(false);
  const { description } = water;
  const isLong = (description?.length ?? 0) > LONGEST_UNFOLDED;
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
        description_see_more_section: '',
      });
    setExpanded(!isExpanded);
  };
  return (
    <DetailSection title="Description">
      {hasText ? (
        <View className="overflow-hidden" style={isFolded && { maxHeight: normalize(160, 'height') }}>
          <RenderHtml html={description} fallbackText="Coming soon" />
          {isFolded && (
            <LinearGradient
              pointerEvents="none"
              colors={[`${ground}00`, ground]}
              style={{ position: 'absolute', right: 0, bottom: 0, left: 0, height: '60%' }}
            />
          )}
        </View>
      ) : (
        <Spinner size="large" label="Loading description." className="py-6" />
      )}
      {isLong && <ShowMore hideArrow expanded={isExpanded} handlePress={toggle} />}
    </DetailSection>
  );
};
