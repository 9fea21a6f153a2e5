import type { SpeciesContentFieldsFragment } from '@libs/data-access/generated/graphql';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { RenderHtml } from '@libs/ui/display/RenderHtml';
import { ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { Text, View } from 'react-native';

import { SpeciesImage } from './SpeciesImage';
import { useSpeciesContent } from './useSpeciesContent';

type Content = SpeciesContentFieldsFragment;
type Field = keyof Content;

/** By title, and in each the fields with their labels. */
const sections: Record<string, Partial<Record<Field, string>>> = {
  Overview: {
    scientificName: 'Scientific Name',
    alternateNames: 'Also Known As',
    generalDescription: 'Description',
  },
  'Physical Characteristics': {
    physicalDescription: 'Appearance',
    diet: 'Diet',
    behaviorPatterns: 'Behavior',
  },
  'Habitat & Location': {
    habitatDistribution: 'Habitat',
    keyLocations: 'Key Locations',
    specificSpots: 'Specific Spots',
    waterConditions: 'Water Conditions',
  },
  'Fishing Strategy': {
    targetStrategy: 'Target Strategy',
    techniques: 'Techniques',
    seasons: 'Best Seasons',
  },
  'Conventional Gear': {
    essentialGearConventional: 'Essential Gear',
    luresBaitsConventional: 'Lures & Baits',
  },
  'Fly Fishing Gear': { essentialGearFly: 'Essential Gear', luresBaitsFly: 'Flies & Patterns' },
  Regulations: {
    sizeLimits: 'Size Limits',
    bagLimits: 'Bag Limits',
    seasonDates: 'Season Dates',
    specialRules: 'Special Rules',
  },
  Conservation: { conservationStatus: 'Conservation Status' },
  'Additional Notes': { additionalNotes: '' },
};

const Sections = ({ content }: { content: Content }) =>
  Object.entries(sections).map(([title, labels]) => {
    const fields = (Object.keys(labels) as Field[]).filter((field) => content[field]);
    return (
      fields.length > 0 && (
        <ListSection key={title} title={title}>
          <ListRows>
            {fields.map((field) => (
              <View key={field} className="gap-1 p-3">
                {!!labels[field] && (
                  <Text className="font-secondary-700 text-13 text-text-neutral-01">{labels[field]}</Text>
                )}
                {field === 'scientificName' ? (
                  <Text className="font-secondary-500 text-16 text-text-neutral-02 italic">
                    {content[field]}
                  </Text>
                ) : (
                  <RenderHtml html={String(content[field])} tagStyles={tagStyles} />
                )}
              </View>
            ))}
          </ListRows>
        </ListSection>
      )
    );
  });

const tagStyles = { p: { marginVertical: 0 } };

export interface SpeciesRequest {
  /** The species' common name. */
  speciesTag: string;
  /** The names of the states that may have something on it. */
  states?: string[];
  imageUrl?: string;
}

/** All that is written about a species. */
export const SpeciesBody = ({ speciesTag, imageUrl, state }: SpeciesRequest & { state?: string }) => {
  const { content, ...request } = useSpeciesContent(speciesTag, state);
  const isOnline = useIsOnline();
  const below = () => {
    if (request.loading && isOnline) return <SectionText className="text-center">Loading...</SectionText>;
    if (content) return <Sections content={content} />;
    if (request.loading || request.error)
      return <LoadNotice what="the details of this species" {...request} />;
    return <SectionText className="text-center">No species information available.</SectionText>;
  };
  return (
    <View className="gap-6 px-4">
      <SpeciesImage imageUrl={imageUrl} />
      {below()}
    </View>
  );
};
