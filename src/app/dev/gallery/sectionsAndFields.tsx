import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { Accordion } from '@libs/ui/sections/Accordion';
import { ShowMore } from '@libs/ui/sections/ShowMore';
import { Button, MaterialIcon } from '@libs/ui/UiKit';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { type GalleryArea, Specimen } from './Specimen';

const Body = () => (
  <View className="gap-2 py-3">
    <Text className="font-secondary-500 text-16 text-text-neutral-02">Two metres deep at the gauge.</Text>
    <Button variant="subtle-01">
      <Button.Text>Refresh conditions</Button.Text>
    </Button>
  </View>
);

const Field = (props: Partial<Parameters<typeof CustomTextInputField>[0]>) => {
  const [value, setValue] = useState(props.value ?? '');
  const [isFocused, setFocused] = useState(false);
  return (
    <CustomTextInputField
      {...props}
      value={value}
      onChangeText={setValue}
      isFocused={isFocused}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
    />
  );
};

const Content = () => {
  const [isLong, setLong] = useState(false);
  const [isObscured, setObscured] = useState(true);
  return (
    <>
      <View>
        <Accordion title="Forecast" defaultExpanded>
          <Body />
        </Accordion>
        <Accordion
          title="Photos"
          centerComponent={<MaterialIcon name="info-outline" size={20} />}
          rightComponent={<Text className="text-14 text-text-neutral-03">3</Text>}
        >
          <Body />
        </Accordion>
        <Accordion title="Description" disabled />
        <Accordion title="Weather" loading />
      </View>
      <Specimen name="ShowMore">
        <ShowMore
          expanded={isLong}
          handlePress={() => setLong(!isLong)}
          showMoreText="See All 12 Gear Shops"
        />
        <ShowMore
          expanded={isLong}
          handlePress={() => setLong(!isLong)}
          backgroundColor="#00ADCA33"
          showMoreText="View More"
        />
      </Specimen>
      <Specimen name="CustomTextInputField">
        <View className="w-full gap-8 pt-4">
          <Field designType="filled" hideLabel noShadow placeholder="Search" />
          <Field designType="filled" placeholder="Route name" value="Upper Madison" />
          <Field designType="filled" noShadow hideLabel multiline placeholder="Write a description" />
          <Field designType="underline" placeholder="Email" />
          <Field
            designType="underline"
            placeholder="Password"
            value="gravelbar"
            secureTextEntry
            isObscured={isObscured}
            icon={isObscured ? 'eye-off' : 'eye'}
            handleVisibilityPress={() => setObscured(!isObscured)}
          />
          <Field designType="filled" noShadow hideLabel placeholder="Water Name" error="Name the water" />
          <Field placeholder="Standard" error="Required" />
          <Field designType="filled" noShadow hideLabel disabled placeholder="Disabled" />
        </View>
      </Specimen>
    </>
  );
};

export const sectionsAndFields: GalleryArea = { title: 'Sections and fields', Content };
