import { SelectableTileGroup, SubSection, SubSectionHeader } from '@libs/ui/forms/FormKit';
import { useFormField } from '@libs/ui/forms/useFormField';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { useThemeColors } from '@libs/ui/UiKit';

import { WATER_CLARITY_OPTIONS } from '@/journal/model/catchLabels';

import { JournalSection, type SectionProps } from './JournalSection';

export const WaterBodyDetails = () => {
  const { field, error } = useFormField('waterClarity');
  const held = Number(field.value);
  return (
    <JournalSection title="Water Body Details">
      <SubSection className="gap-3 p-3">
        <SubSectionHeader>Water Clarity</SubSectionHeader>
        <SelectableTileGroup
          options={WATER_CLARITY_OPTIONS}
          selectedValue={held}
          error={error}
          onSelect={(value) => field.onChange(value === held ? '' : String(value))}
        />
      </SubSection>
    </JournalSection>
  );
};

export const Notes = ({ disabled }: SectionProps) => {
  const { field } = useFormField('notes');
  const colors = useThemeColors();
  return (
    <JournalSection title="Notes">
      <CustomTextInputField
        hideLabel
        noShadow
        multiline
        designType="filled"
        textAlignVertical="top"
        accessibilityLabel="Notes"
        placeholder="What else do you want to remember? Add it here..."
        backgroundColor={colors['background-neutral-02']}
        containerStyle={{ minHeight: 96 }} // four lines on the smallest phone, too
        disabled={disabled}
        value={field.value}
        onChangeText={field.onChange}
      />
    </JournalSection>
  );
};
