import { zodResolver } from '@hookform/resolvers/zod';
import { toggled } from '@libs/common/format/toggled';
import {
  AddImageSection,
  CheckboxRowButton,
  ConditionsHorizontalList,
  LabeledDropdownInput,
  LabeledSlider,
  LabeledUnitInput,
  SaveFooterV2,
  Section,
  SectionDescription,
  SectionHeader,
  SelectableItem,
  SelectablePillGroup,
  SelectableTileGroup,
  SlidingScaleSelector,
  SubSection,
} from '@libs/ui/forms/FormKit';
import { SaveFooter } from '@libs/ui/forms/SaveFooter';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { Text, View } from 'react-native';
import { z } from 'zod';

import { samplePicture } from './samplePicture';
import { type GalleryArea, Specimen } from './Specimen';

const schema = z.object({
  fly: z.string().min(1, 'Fly is required'),
  temperature: z.string().refine((text) => Number.isFinite(Number(text)), 'Temperature must be a number'),
  weather: z.string().min(1, 'Weather is required'),
  depth: z.number(),
  released: z.boolean().refine(Boolean, 'Release it'),
});

const conditions = ['Clear', 'Cloudy', 'Rain'].map((label) => ({ label, value: label.toLowerCase() }));
const flies = [
  'Parachute Adams',
  'Adams',
  'Elk Hair Caddis',
  'Pheasant Tail',
  'Woolly Bugger',
  'Zebra Midge',
];

const Form = () => {
  const form = useForm({
    resolver: zodResolver(schema),
    defaultValues: { fly: '', temperature: '', weather: '', depth: 3, released: false },
  });
  const [saved, setSaved] = useState('');
  return (
    <FormProvider {...form}>
      <View className="w-full gap-3 pb-32">
        <SectionHeader>Your catch</SectionHeader>
        <LabeledUnitInput name="fly" label="Fly" placeholder="Which one?" suggestions={flies} />
        <SubSection divided>
          <LabeledUnitInput
            inline
            name="temperature"
            label="Water"
            unit="°F"
            placeholder="0"
            keyboardType="numeric"
          />
          <LabeledDropdownInput
            inline
            name="weather"
            label="Weather"
            placeholder="Select a condition..."
            options={conditions}
          />
        </SubSection>
        <Section>
          <SectionDescription>Depth</SectionDescription>
          <LabeledSlider name="depth" stops={5} leftLabel="Surface" rightLabel="Bottom" />
        </Section>
        <CheckboxRowButton name="released" label="Released" onInfoPress={() => undefined} />
        {saved !== '' && <Text className="text-14 text-text-neutral-02">{saved}</Text>}
        <SaveFooterV2
          text="Log Entry"
          errors={form.formState.errors}
          onSubmit={form.handleSubmit((values) => setSaved(JSON.stringify(values)))}
        />
      </View>
    </FormProvider>
  );
};

const Choices = () => {
  const [species, setSpecies] = useState(['Caddis']);
  const [clarity, setClarity] = useState('Clear');
  const [score, setScore] = useState(3);
  const scores = ['Very low', 'Low', 'Normal', 'High', 'Flood'].map((label, index) => ({
    value: index + 1,
    label,
  }));
  return (
    <View className="w-full gap-3">
      {['Caddis', 'Mayfly', 'Stonefly'].map((name, index) => (
        <SelectableItem
          key={name}
          value={name}
          displayEmptyIcon={index > 0}
          selected={species.includes(name)}
          onPress={(item) => setSpecies(toggled(species, item))}
        />
      ))}
      <SelectablePillGroup
        options={['Clear', 'Stained', 'Muddy', 'N/A']}
        selectedValue={clarity}
        onSelect={setClarity}
      />
      <SelectableTileGroup
        options={scores}
        selectedValue={score}
        onSelect={setScore}
        error="Choose a level"
      />
      <SlidingScaleSelector label="Level" options={scores} selected={score} onSelect={setScore} />
    </View>
  );
};

const Photos = () => {
  const [images, setImages] = useState([{ uri: samplePicture, caption: 'Below the dam' }]);
  const add = () => setImages([...images, { uri: `${samplePicture}#${images.length}`, caption: '' }]);
  return (
    <View className="w-full">
      <AddImageSection
        images={images}
        onAddPhoto={add}
        onTakePhoto={add}
        onRemoveImage={(uri) => setImages(images.filter((image) => image.uri !== uri))}
        onCaptionChange={(caption, uri) =>
          setImages(images.map((image) => (image.uri === uri ? { ...image, caption } : image)))
        }
      />
    </View>
  );
};

const Content = () => (
  <>
    <Specimen name="Choices">
      <Choices />
    </Specimen>
    <Specimen name="AddImageSection">
      <Photos />
    </Specimen>
    <Specimen name="ConditionsHorizontalList">
      <ConditionsHorizontalList
        flow="150"
        waterTemperature={52}
        airTemperature={70}
        weather="wi wi-day-rain"
        windSpeed={12}
        windDirection="NW"
        humidity={40}
        visibility={4}
        moonPhase="Full Moon"
      />
    </Specimen>
    <Specimen name="SaveFooter">
      <SaveFooter showIcon />
      <SaveFooter
        isSubmitting
        errorText={'There are some errors in your submission.\nPlease correct them and try again'}
      />
    </Specimen>
    <Specimen name="A form">
      <Form />
    </Specimen>
  </>
);

export const forms: GalleryArea = { title: 'Forms', Content };
