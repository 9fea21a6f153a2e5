import { counted } from '@libs/common/format/texts';
import { getParcelChipLabel, type ParcelSummary } from '@libs/common/records/parcels';
import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { ExpandableSection } from '@libs/ui/sections/ExpandableSection';
import { ListRows } from '@libs/ui/sheets/list/drawerListKit';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

/** More are shown on demand. */
const FIRST_PARCELS = 10;

const looks = {
  public: { label: 'Public', pill: 'bg-background-brand-03', text: 'text-text-brand-on-brand-03' },
  private: { label: 'Private', pill: 'bg-background-danger-02', text: 'text-text-danger-on-danger-02' },
};

const Fact = ({ label, value }: { label: string; value?: string | null }) => (
  <Text className="font-secondary text-14 text-text-neutral-03">
    <Text className="font-secondary-600 text-text-neutral-02">{label}</Text> {value?.trim() || 'N/A'}
  </Text>
);

const ParcelCard = ({ parcel, index }: { parcel: ParcelSummary; index: number }) => {
  const { label, pill, text } = looks[parcel.classification];
  return (
    <View
      accessible
      role="group"
      accessibilityLabel={`${getParcelChipLabel(parcel, index)}, ${parcel.classification} property`}
      className="gap-1 px-3 py-3"
    >
      <View className={cn('mb-1 self-start rounded-full px-2.5 py-0.5', pill)}>
        <Text className={cn('font-secondary-700 text-12', text)}>{label}</Text>
      </View>
      <Fact label="Owner:" value={parcel.owner} />
      <Fact label="Local Use:" value={parcel.localUse} />
    </View>
  );
};

/** Who owns the land at the pin. */
export const LocationParcelSection = ({ parcels }: { parcels: readonly ParcelSummary[] }) => {
  const [isOpen, setOpen] = useState(true);
  const [showsAll, setShowsAll] = useState(false);
  const more = parcels.length - FIRST_PARCELS;
  if (parcels.length === 0) return null;
  return (
    <ExpandableSection
      expanded={isOpen}
      onPress={() => setOpen(!isOpen)}
      renderTrigger={({ expanded, onPress }) => (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Property, ${counted(parcels.length, 'parcel')}, ${expanded ? 'expanded' : 'collapsed'}`}
          accessibilityHint={expanded ? 'Collapses the property list' : 'Expands the property list'}
          onPress={onPress}
          className="min-h-11 flex-row items-center gap-2 active:opacity-70"
        >
          <Text className="flex-1 font-primary-600 text-18 text-text-neutral-01">Property Parcels</Text>
          <View className="rounded-full bg-background-neutral-03 px-2 py-0.5">
            <Text className="font-secondary-700 text-12 text-text-neutral-01">{parcels.length}</Text>
          </View>
          <FontAwesome
            name={expanded ? 'chevron-up' : 'chevron-down'}
            size={14}
            className="text-text-neutral-02"
          />
        </Pressable>
      )}
    >
      <View className="rounded-lg bg-background-neutral-02">
        <ListRows>
          {parcels.slice(0, showsAll ? undefined : FIRST_PARCELS).map((parcel, index) => (
            <ParcelCard key={parcel.id} parcel={parcel} index={index} />
          ))}
        </ListRows>
        {more > 0 && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={
              showsAll
                ? 'See less, show fewer properties'
                : `See more, ${more} additional ${more === 1 ? 'property' : 'properties'}`
            }
            onPress={() => setShowsAll(!showsAll)}
            className="min-h-11 items-center justify-center active:opacity-70"
          >
            <Text className="font-primary-600 text-14 text-text-brand-01">
              {showsAll ? 'See less' : `See more (${more} more)`}
            </Text>
          </Pressable>
        )}
      </View>
    </ExpandableSection>
  );
};
