import { classes } from '@libs/common/records/userContent';
import { useUnits } from '@libs/common/units';
import {
  PoisTdLightLakeRouteImg,
  PoisTdLightOceanRouteImg,
  PoisTdLightRiverRouteImg,
  PoisTdLightWhitewaterRiverImg,
} from '@libs/ui/assets/ImageAssets';
import { ImageButton } from '@libs/ui/buttons/imageButtons/ImageButton';
import { SelectedImageButtonWrapper } from '@libs/ui/buttons/imageButtons/SelectedImageButtonWrapper';
import { BorderedSection } from '@libs/ui/forms/BorderedSection';
import { DrawerTextField, filledField } from '@libs/ui/forms/DrawerTextField';
import { ConvertedDecimalTextInputField, Counter, createCfsDisplayConverters } from '@libs/ui/inputs';
import { commitOpenEdits } from '@libs/ui/inputs/openEdits';
import { Text, View } from 'react-native';

import { emptyDataOf, type RouteType, routeTypes } from '@/routes/model/routeData';
import { changeForm, changeRouteData, useRouteForm } from '@/routes/model/routeForm';

const pictures = {
  whitewater: PoisTdLightWhitewaterRiverImg,
  calmRiver: PoisTdLightRiverRouteImg,
  lakeRoute: PoisTdLightLakeRouteImg,
  oceanRoute: PoisTdLightOceanRouteImg,
};

const labelClasses = 'font-secondary-500 text-13 text-text-neutral-03';

const FlowField = ({ bound, label }: { bound: 'min' | 'max'; label: string }) => {
  const { system, formatFlow } = useUnits();
  const converters = createCfsDisplayConverters(system === 'metric');
  const flowRange = useRouteForm(({ formData }) => formData.data.flowRange);
  return (
    <View className="flex-1 gap-1">
      <Text className={labelClasses}>{label}</Text>
      <ConvertedDecimalTextInputField
        {...filledField}
        {...converters}
        accessibilityLabel={label}
        clearButtonMode="while-editing"
        canonicalValue={flowRange?.[bound] || ''}
        onCanonicalChange={(value) => changeRouteData({ flowRange: { ...flowRange, [bound]: value } })}
        right={
          <Text className="pr-2 font-secondary-600 text-13 text-text-neutral-03">{formatFlow(0).unit}</Text>
        }
      />
    </View>
  );
};

const FlowRange = ({ prefix = '' }: { prefix?: string }) => (
  <View className="flex-row gap-3">
    <FlowField bound="min" label={`${prefix}Min.`} />
    <FlowField bound="max" label={`${prefix}Max.`} />
  </View>
);

const onTypeSelect = (type: RouteType) => {
  // What is still being typed belongs to the type before, and goes with it.
  commitOpenEdits();
  useRouteForm.setState({ errors: null });
  changeForm({ data: emptyDataOf(type) });
};

/** The kind of water, and what there is to say about that kind. */
export const RouteTypeFields = () => {
  const data = useRouteForm(({ formData }) => formData.data);
  return (
    <View className="gap-3">
      <View className="flex-row justify-between">
        {routeTypes.map((choice) => {
          const Picture = pictures[choice.type];
          const isSelected = choice.type === data.type;
          return (
            <ImageButton
              key={choice.type}
              name={choice.label}
              isSelected={isSelected}
              style={{ flex: 1, paddingHorizontal: 0 }}
              onPress={() => onTypeSelect(choice)}
              image={
                <SelectedImageButtonWrapper isSelected={isSelected} themeColor="primary">
                  <Picture aria-hidden resizeMode="contain" style={{ width: 60, height: 60 }} />
                </SelectedImageButtonWrapper>
              }
            />
          );
        })}
      </View>
      {data.type === 'whitewater' && (
        <>
          <BorderedSection title="Whitewater Difficulty Rating">
            <Counter
              range={classes}
              placeholder="III"
              value={data.difficulty}
              setValue={(difficulty) => changeRouteData({ difficulty })}
            />
          </BorderedSection>
          <BorderedSection title="Gage Notes">
            <FlowRange prefix="Flow " />
            <Text className={labelClasses}>Stick Gage</Text>
            <DrawerTextField
              accessibilityLabel="Stick Gage"
              value={data.stickGage ?? ''}
              onChangeText={(stickGage) => changeRouteData({ stickGage })}
            />
          </BorderedSection>
        </>
      )}
      {data.type === 'calmRiver' && (
        <BorderedSection title="Ideal Flow Range">
          <FlowRange />
        </BorderedSection>
      )}
    </View>
  );
};
