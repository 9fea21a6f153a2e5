import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { navigate } from '@libs/common/app/navigationRef';
import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { getGeometryAnyFormat } from '@libs/common/geo/readGeometry';
import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { Button } from '@libs/ui/Button';
import { NavigationClose } from '@libs/ui/buttons/HeaderButtons';
import { MapThumbnailButton } from '@libs/ui/buttons/MapThumbnailButton';
import { MoreButton } from '@libs/ui/buttons/MoreButton';
import { SectionHeader } from '@libs/ui/forms/Section';
import { IonIcon, type IonIconName } from '@libs/ui/icons';
import { type ReactNode, useMemo, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useUser } from '@/account/model/UserContext';
import {
  hasConditions,
  hasFishDetails,
  hasGear,
  hasTimeOrPlace,
  hasWaterDetails,
} from '@/journal/catch/display/hasDetails';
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
import { useGallery } from '@/journal/catch/state/JournalGalleryProvider';
import { useBackOrToJournalList } from '@/journal/catch/state/useBackOrToJournalList';
import { dateLineOf } from '@/journal/model/catchDates';
import { type Catch, formatCatchName } from '@/journal/model/catches';
import { CatchMarker, MapShell } from '@/smallMaps';

import { FlowTrendDataSection, WeatherTrendDataSection } from './TrendSections';

const Block = ({ title, icon, children }: { title: string; icon?: IonIconName; children: ReactNode }) => (
  <View className="gap-3">
    <View className="flex-row items-center gap-2">
      {icon && <IonIcon name={icon} size={20} className="text-icon-neutral-02" />}
      <SectionHeader>{title}</SectionHeader>
    </View>
    {children}
  </View>
);

const Place = ({ fish, isOwner }: { fish: Catch; isOwner: boolean }) => {
  const place = useMemo(() => getGeometryAnyFormat(fish.location), [fish.location]);
  if (!areValidCoordinates(place)) return null;
  return (
    <MapThumbnailButton
      showOpenButton={isOwner}
      onPress={() => navigateToDashboardMap({ selectedCatch: fish })}
    >
      <View pointerEvents="none" aria-hidden className="flex-1">
        <MapShell isStatic initialCoords={place}>
          <CatchMarker coordinates={place} />
        </MapShell>
      </View>
    </MapThumbnailButton>
  );
};

export const PhotoDetail = ({ image, removeNavigation }: { image: Catch; removeNavigation?: boolean }) => {
  const { catches, openActions, handleEdit } = useGallery();
  const { appUser } = useUser();
  const leave = useBackOrToJournalList();
  const showsFlow = useAmplitudeFeatureFlag('custom-flow-charts');
  const showsPressure = useAmplitudeFeatureFlag('weather-trends-in-journal-detail');
  const [scrollEnabled, setScrollEnabled] = useState(true);
  const touch = useMemo(
    () => ({ onTouchStart: () => setScrollEnabled(false), onTouchEnd: () => setScrollEnabled(true) }),
    [],
  );
  // A catch that still waits for a signal doesn't know yet who made it.
  const isOwner = image.createdBy
    ? Number(appUser?.id) === Number(image.createdBy)
    : catches.some(({ uuid }) => uuid === image.uuid);

  return (
    <View className="flex-1" style={{ paddingTop: useSafeAreaInsets().top }}>
      <ScrollView scrollEnabled={scrollEnabled} contentContainerClassName="gap-6 p-4 pb-10">
        <View className="gap-1">
          <View className="flex-row items-start gap-3">
            <View className="flex-1 gap-1">
              <Text
                accessibilityRole="header"
                numberOfLines={2}
                className="font-primary-700 text-24 text-text-neutral-01"
              >
                {formatCatchName(image)}
              </Text>
              {!!image.isGillmark && <GillmarkBadge />}
            </View>
            {!removeNavigation && (
              <View className="flex-row items-center gap-3">
                {isOwner && (
                  <MoreButton testID="PHOTO_DETAIL.MORE_BUTTON" onPress={() => openActions(image)} />
                )}
                <NavigationClose onPress={leave} />
              </View>
            )}
          </View>
          <Text numberOfLines={1} className="font-secondary-700 text-14 text-text-neutral-03">
            {dateLineOf(image) || 'Undated entry'}
            {!!image.river && (
              <>
                {' • '}
                <Text className="text-text-accent-02">{image.river}</Text>
              </>
            )}
          </Text>
        </View>
        {hasFishDetails(image) && (
          <Block {...headings.fish}>
            <FishDetailsSection data={image} onImagePress={() => navigate('FullScreenImage')} />
          </Block>
        )}
        {hasConditions(image) && (
          <Block {...headings.conditions}>
            {showsFlow && <FlowTrendDataSection data={image} touch={touch} />}
            {showsPressure && <WeatherTrendDataSection data={image} touch={touch} />}
            <ConditionsDetailsSection data={image} />
          </Block>
        )}
        <Place fish={image} isOwner={isOwner} />
        {hasTimeOrPlace(image) && (
          <Block {...headings.timeAndPlace}>
            <TimeAndPlaceSection data={image} />
          </Block>
        )}
        {hasGear(image) && (
          <Block {...headings.gear}>
            <GearDetailsSection data={image} />
          </Block>
        )}
        {hasWaterDetails(image) && (
          <Block {...headings.water}>
            <WaterDetailsSection data={image} />
          </Block>
        )}
        {!!image.notes && (
          <Block title="Notes">
            <NotesSection data={image} />
          </Block>
        )}
        {isOwner && (
          <Button variant="subtle-01" fullWidth onPress={() => handleEdit(image)}>
            <Button.Icon icon={(icon) => <IonIcon {...icon} name="pencil" />} />
            <Button.Text>Edit Journal Entry</Button.Text>
          </Button>
        )}
      </ScrollView>
    </View>
  );
};
