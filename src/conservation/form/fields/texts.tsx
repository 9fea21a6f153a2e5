import { cn } from '@libs/ui/cn';
import { filledField } from '@libs/ui/forms/DrawerTextField';
import { Section, SectionDescription, SectionHeader } from '@libs/ui/forms/FormKit';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import type { ComponentProps, ReactNode } from 'react';
import { Text } from 'react-native';

import { useObservationForm, useValue } from '@/conservation/form/state/ObservationForm';
import type { TextField } from '@/conservation/model/formValues';

interface Titled {
  title: string;
  children: ReactNode;
}

export const FormSection = ({ title, children }: Titled) => (
  <Section>
    <SectionHeader className={useObservationForm().kind.look.text}>{title}</SectionHeader>
    {children}
  </Section>
);

export const Question = ({ title, children }: Titled) => (
  <Section className="gap-2 pt-1">
    <SectionDescription className={useObservationForm().kind.look.text}>{title}</SectionDescription>
    {children}
  </Section>
);

export const Note = ({ children }: { children: string }) => (
  <Text
    className={cn('font-secondary-500 text-xs text-text-neutral-03', useObservationForm().kind.look.text)}
  >
    {children}
  </Text>
);

export const TextBox = ({
  name,
  ...field
}: { name: TextField } & ComponentProps<typeof CustomTextInputField>) => {
  const { isSaving, set } = useObservationForm();
  return (
    <CustomTextInputField
      {...filledField}
      autoCapitalize="sentences"
      disabled={isSaving}
      value={useValue(name)}
      onChangeText={(text) => set({ [name]: text })}
      {...field}
    />
  );
};
