import { displayWeatherV2 } from '@libs/common/app/displayWeather';
import { LayersCarpSlamImg } from '@libs/ui/assets/ImageAssets';
import { CloseButton } from '@libs/ui/buttons/CloseButton';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { ActionBanner } from '@libs/ui/display/ActionBanner';
import { Awaited } from '@libs/ui/display/Awaited';
import { BlurredBackground } from '@libs/ui/display/BlurredBackground';
import { CardWrapper } from '@libs/ui/display/CardWrapper';
import { FadeToRight } from '@libs/ui/display/FadeToRight';
import { ImageHeader } from '@libs/ui/display/ImageHeader';
import { ImageLoadingPlaceholder } from '@libs/ui/display/ImageLoadingPlaceholder';
import { ImagePlaceholder } from '@libs/ui/display/ImagePlaceholder';
import { LabeledRowDisplay } from '@libs/ui/display/LabeledRowDisplay';
import { MultilineDisplay } from '@libs/ui/display/MultilineDisplay';
import { RoundTag } from '@libs/ui/display/RoundTag';
import { RowCard } from '@libs/ui/display/RowCard';
import { SectionBackdrop } from '@libs/ui/display/SectionBackdrop';
import { SectionSubtitle, SectionTitle } from '@libs/ui/display/SectionTitles';
import { Spinner } from '@libs/ui/display/Spinner';
import { ApprovedTag, PendingTag, RejectedTag } from '@libs/ui/display/StatusTag';
import { Tag } from '@libs/ui/display/Tag';
import { TimelineFlatList } from '@libs/ui/display/TimelineFlatList';
import { SubSection } from '@libs/ui/forms/SubSection';
import { MaterialIcon } from '@libs/ui/icons';
import { Titled } from '@libs/ui/sections/Titled';
import { Text } from '@libs/ui/Text';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { ScrollView, View } from 'react-native';

import { samplePicture } from './samplePicture';
import { type GalleryArea, Specimen } from './Specimen';

const notes =
  'Clear water above the bridge, two rising fish under the willows. Back before the thunderstorm.';
const nothing = () => undefined;
const events = ['6:10', '8:45', '11:30'].map((time, index) => ({
  time,
  text: ['Put in at the bridge', 'Brown trout, 17 in, on a parachute adams', 'Took out'][index],
}));

const Timelines = () => {
  const colors = useThemeColors();
  return (['single-column-left', 'single-column-right', 'two-column'] as const).map((columnFormat) => (
    <TimelineFlatList
      key={columnFormat}
      data={events}
      isUsingFlatList={false}
      columnFormat={columnFormat}
      innerCircle="dot"
      circleColor={colors['border-brand-01']}
      lineColor={colors['border-brand-01']}
      dotColor={colors['background-neutral-01']}
      renderData={({ text }) => <Text>{text}</Text>}
    />
  ));
};

const answer = { loading: false, refetch: async () => nothing() };

const Content = () => (
  <>
    <Specimen name="Awaited, Spinner">
      <Awaited what="your routes" query={{ ...answer, loading: true }}>
        {null}
      </Awaited>
      <Awaited what="your routes" query={{ ...answer, error: true }}>
        {null}
      </Awaited>
      <Awaited what="your routes" query={answer}>
        Nothing's here!
      </Awaited>
      <Spinner />
    </Specimen>
    <Specimen name="Titled, RowCard">
      <Titled title="Waterbodies" icon="water" action={<TextLink label="Add" onPress={nothing} />}>
        <RowCard>
          <Text className="p-4">Madison River</Text>
          <Text className="p-4">Gallatin River</Text>
        </RowCard>
      </Titled>
    </Specimen>
    <Specimen name="Tags">
      <ApprovedTag text="Approved" />
      <RejectedTag text="Rejected" />
      <PendingTag text="Pending approval" />
      <Tag text="Picnic tables" />
      <RoundTag label="Measured Distance" tagText="12.4 mi." />
      <RoundTag tagText="8 mi." />
      <RoundTag label="Distance from My Location:" loading />
    </Specimen>
    <Specimen name="LabeledRowDisplay, MultilineDisplay">
      <LabeledRowDisplay label="Gage height" value={0} unit="ft" />
      <LabeledRowDisplay
        label="Weather"
        allowEmpty
        leftComponent={displayWeatherV2({ weatherIcon: 'wi wi-day-rain' })}
      />
      <LabeledRowDisplay label="Species" value="Westslope cutthroat trout, caught on the second cast" />
      <MultilineDisplay value={notes} />
      <SubSection divided hideEmptyValue className="w-full">
        <LabeledRowDisplay inline label="Air pressure" value={30} unit="inHg" />
        <LabeledRowDisplay inline label="Nothing" value="" />
        <LabeledRowDisplay inline label="Moon" value="Full Moon" />
      </SubSection>
    </Specimen>
    <Specimen name="SectionBackdrop, titles, ActionBanner">
      <View className="w-full bg-background-neutral-04 p-2">
        <SectionBackdrop>
          <SectionTitle>Details</SectionTitle>
          <SectionSubtitle>Recommended flow</SectionSubtitle>
          <Text>{notes}</Text>
        </SectionBackdrop>
      </View>
      <ActionBanner
        text="Three entries wait for a signal"
        buttonText="Show"
        buttonOnPress={nothing}
        leftComponent={<MaterialIcon name="cloud-upload" size={20} />}
      />
    </Specimen>
    <Specimen name="FadeToRight">
      <FadeToRight>
        <ScrollView tabIndex={0} horizontal showsHorizontalScrollIndicator={false}>
          <Text numberOfLines={1}>{notes}</Text>
        </ScrollView>
      </FadeToRight>
    </Specimen>
    <Specimen name="ImageHeader, ImagePlaceholder, ImageLoadingPlaceholder">
      <View className="w-full gap-2">
        <ImageHeader
          images={[samplePicture, samplePicture]}
          height={140}
          borderRadius={12}
          handlePress={nothing}
        />
        <ImagePlaceholder borderRadius={12} />
        <ImagePlaceholder loading height={80} />
        <ImageLoadingPlaceholder height={60} />
      </View>
    </Specimen>
    <Specimen name="CardWrapper, CloseButton, BlurredBackground">
      <CardWrapper onPress={nothing}>
        <View className="p-4">
          <Text>Upper Madison, 12.4 miles</Text>
        </View>
      </CardWrapper>
      <View className="h-40 w-full">
        <LayersCarpSlamImg style={{ width: '100%', height: '100%' }} />
        <View className="absolute inset-x-8 inset-y-4">
          <BlurredBackground />
          <CloseButton onClose={nothing} />
        </View>
      </View>
    </Specimen>
    <Specimen name="TimelineFlatList">
      <View className="w-full gap-6">
        <Timelines />
      </View>
    </Specimen>
  </>
);

export const displays: GalleryArea = { title: 'Displays', Content };
