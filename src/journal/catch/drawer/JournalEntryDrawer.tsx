import { navigate } from '@libs/common/app/navigationRef';
import { getGeometryAnyFormat } from '@libs/common/geo/readGeometry';
import { qmAmpli } from '@libs/data-access/ampli';
import { PoisQmDarkCatchImg } from '@libs/ui/assets/ImageAssets';
import { FeedbackButton } from '@libs/ui/buttons/FeedbackButton';
import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { TabbedDrawer } from '@libs/ui/sheets/tabbed/TabbedDrawer';
import { TabPage } from '@libs/ui/sheets/tabbed/TabPage';
import { normalize } from '@libs/ui/theme/normalize';
import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { Text, View } from 'react-native';

import { PhotoBand } from '@/journal/catch/display/CatchPicture';
import { hasConditions, hasFishDetails, hasGear, hasWaterDetails } from '@/journal/catch/display/hasDetails';
import {
  ConditionsDetailsSection,
  FishDetailsSection,
  GearDetailsSection,
  GillmarkBadge,
  headings,
  NotesSection,
  TimeAndPlaceSection,
  WaterDetailsSection,
} from '@/journal/catch/display/sections';
import { pictureOf } from '@/journal/catch/display/useCatchPicture';
import { formatEntryDate } from '@/journal/model/catchDates';
import { type Catch, formatCatchName } from '@/journal/model/catches';
import { DistanceSection } from '@/map/state/DistanceSection';
import type { DrawerContentProps } from '@/map/state/drawerTable';

type Icon = ComponentProps<typeof SectionIcon>;
interface BlockProps {
  title: string;
  icon: NonNullable<Icon['name']>;
  tone?: Icon['tone'];
  children: ReactNode;
}

const Block = ({ title, icon, tone, children }: BlockProps) => (
  <ListSection title={title} leftIcon={<SectionIcon name={icon} tone={tone} />} contentClassName="">
    {children}
  </ListSection>
);

const JournalEntryDrawerOverview = ({ fish }: { fish: Catch }) => (
  <TabPage tabKey="overview">
    {hasFishDetails(fish) && (
      <Block {...headings.fish} tone="lime">
        <FishDetailsSection data={fish} showImage={false} />
      </Block>
    )}
    {!!fish.isGillmark && (
      <View className="items-center">
        <GillmarkBadge />
      </View>
    )}
    <Block {...headings.timeAndPlace}>
      <TimeAndPlaceSection data={fish} />
    </Block>
    {hasConditions(fish) && (
      <Block {...headings.conditions} tone="waterways">
        <ConditionsDetailsSection data={fish} />
      </Block>
    )}
    {hasGear(fish) && (
      <Block {...headings.gear}>
        <GearDetailsSection data={fish} />
      </Block>
    )}
    {hasWaterDetails(fish) && (
      <Block {...headings.water} tone="waterways">
        <WaterDetailsSection data={fish} />
      </Block>
    )}
    {!!fish.notes && (
      <Block title="Notes" icon="document-text">
        <NotesSection data={fish} />
      </Block>
    )}
    <DistanceSection tone="gray-green" />
    <FeedbackButton />
  </TabPage>
);

const Header = ({ fish }: { fish: Catch }) => {
  const imageUri = pictureOf(fish);
  const showPhoto = () => {
    navigate('FullScreenImage', { imageUri });
    qmAmpli.journalEntryDrawerImageViewed();
  };
  return (
    <View className="gap-3 bg-background-neutral-01 px-4 pb-3">
      <View className="flex-row items-center gap-2">
        <PoisQmDarkCatchImg
          accessibilityLabel="Journal entry icon"
          style={{ width: normalize(20), height: normalize(20) }}
        />
        <Text className="font-secondary-600 text-14 text-text-neutral-02">
          {['Journal Entry', formatEntryDate(fish)].filter(Boolean).join(' • ')}
        </Text>
      </View>
      {!!imageUri && <PhotoBand fish={fish} onPress={showPhoto} />}
    </View>
  );
};

/** A catch at its place on the map. All that it shows comes with the drawer. */
export const JournalEntryDrawer = ({
  drawer,
  onClose,
  reportRestingSnapHeight,
}: DrawerContentProps<'journal-entry'>) => {
  const fish = drawer.journalEntry as Catch;
  useEffect(() => {
    qmAmpli.mapJournalEntryViewed({
      entry_id: fish.uuid,
      ...(fish.bodyOfWaterId && { body_of_water_id: String(fish.bodyOfWaterId) }),
      submitted_to_gillmark: !!fish.isGillmark,
    });
  }, [fish]);

  const title = formatCatchName(fish);
  const place = getGeometryAnyFormat(fish.location);
  return (
    <TabbedDrawer
      key={fish.uuid}
      drawer={drawer}
      title={title}
      shareEntity={{
        deeplinkPath: `journal/${fish.uuid}`,
        type: 'journal entry',
        title,
        coordinates: place.length > 0 ? place : undefined,
      }}
      onClose={onClose}
      header={<Header fish={fish} />}
      tabs={[{ key: 'overview', title: 'Overview', content: <JournalEntryDrawerOverview fish={fish} /> }]}
      reportRestingSnapHeight={reportRestingSnapHeight}
      restingPeek={0}
    />
  );
};
