import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { SectionHeader } from '@libs/ui/forms/FormKit';
import { useThemeColors } from '@libs/ui/UiKit';
import { ScrollView, Text, View } from 'react-native';
import { Path, Rect, Svg } from 'react-native-svg';

import { InfoButton } from '@/journal/catch/form/InfoButton';
import type { FormScreenProps } from '@/journal/catch/form/routes';
import { useJournalEntryStore } from '@/journal/catch/form/state/JournalEntryFormProvider';
import { useJournalForm } from '@/journal/catch/form/state/JournalFormProvider';

import { IconButtonRow } from './IconButtonRow';
import { usePhotoIntake } from './usePhotoIntake';

const MOST_PHOTOS = 5;

const Notebook = () => {
  const colors = useThemeColors();
  const ink = { stroke: colors['icon-accent-on-accent-01'], strokeWidth: 2, strokeLinecap: 'round' } as const;
  return (
    <Svg width={30} height={30} viewBox="0 0 30 30">
      <Rect
        {...ink}
        x={6}
        y={3}
        width={19}
        height={24}
        rx={3}
        fill={colors['icon-accent-on-accent-03']}
        fillOpacity={0.3}
      />
      <Path {...ink} d="M3 9h5M3 15h5M3 21h5M13 10h7M13 15h7" />
    </Svg>
  );
};

/** Where a new catch begins. */
export const UploadPhoto = ({ navigation }: FormScreenProps<'UploadPhoto'>) => {
  const takesSeveral = useAmplitudeFeatureFlag('journal-bulk-upload');
  const { opened, resetFileData } = useJournalEntryStore().getState();
  const { setValue } = useJournalForm();
  const handleImageAdd = usePhotoIntake();

  const add = async (isCamera: boolean) => {
    const picked = await handleImageAdd({ isCamera, maxFiles: takesSeveral ? MOST_PHOTOS : 1 });
    if (picked?.hasMultiple) navigation.navigate('MultiplePhotos');
    else if (picked) navigation.navigate(picked.hasLocation ? 'Form' : 'SelectLocation');
  };
  const goWithout = () => {
    resetFileData();
    // A photo that was picked first has brought its own time.
    setValue('dateObject', opened.dateObject);
    navigation.navigate('SelectLocation');
  };

  return (
    <ScrollView contentContainerClassName="gap-3 p-4">
      <View className="flex-row items-center gap-2">
        <SectionHeader className="text-xl">Add a New Entry</SectionHeader>
        <InfoButton
          label="About measuring from a photo"
          size={20}
          onPress={() => navigation.navigate('FishMeasuringToolInfo')}
        />
      </View>
      <Text className="mb-3 font-secondary-500 text-sm text-text-neutral-03">
        Take a new photo, upload photos from your camera roll, or log a catch without a picture.
      </Text>
      <IconButtonRow onPress={() => void add(true)} />
      <IconButtonRow
        text={takesSeveral ? 'Add Photo(s)' : 'Add Photo'}
        iconName="image-outline"
        onPress={() => void add(false)}
      />
      <IconButtonRow text="Log Without Photo" icon={<Notebook />} onPress={goWithout} />
    </ScrollView>
  );
};
