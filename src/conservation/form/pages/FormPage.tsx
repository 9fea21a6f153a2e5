import { SaveFooterV2 } from '@libs/ui/forms/FormKit';
import { FormScrollView } from '@libs/ui/forms/FormScrollView';
import { type ReactNode, useState } from 'react';
import { useFormState } from 'react-hook-form';
import { View } from 'react-native';

import { YesOrNo } from '@/conservation/form/fields/choices';
import { FormSection, Question, TextBox } from '@/conservation/form/fields/texts';
import { useObservationForm } from '@/conservation/form/state/ObservationForm';

/** Scrolls the sections of a form over its button. */
export const FormPage = ({ buttonText, children }: { buttonText?: string; children: ReactNode }) => {
  const { kind, isEditing, isSaving, submit } = useObservationForm();
  const { errors } = useFormState();
  return (
    <View className="flex-1">
      <FormScrollView bottomSpace={120}>
        <View pointerEvents={isSaving ? 'none' : 'auto'} className="gap-6 px-4 pt-2">
          {children}
        </View>
      </FormScrollView>
      <SaveFooterV2
        text={isSaving ? 'Saving...' : buttonText}
        isEditing={isEditing}
        disabled={isSaving}
        buttonVariant={kind.look.button}
        errors={errors}
        onSubmit={submit}
      />
    </View>
  );
};

/** How both programmes' forms end. "No" only hides the further text: it is still sent. */
export const NotesSection = () => {
  const [hasMore, setHasMore] = useState(!!useObservationForm().start.extraNotes);
  return (
    <FormSection title="Notes">
      <Question title="See something say something. Add any additional photos at the top of the form">
        <TextBox multiline name="notes" placeholder="Add Notes" accessibilityLabel="Notes" />
      </Question>
      <YesOrNo
        title="Do you have any additional observations to report?"
        value={hasMore}
        onPress={setHasMore}
      />
      {hasMore && (
        <Question title="Please describe additional observations">
          <TextBox
            multiline
            name="extraNotes"
            placeholder="Add Notes"
            accessibilityLabel="Additional observations"
          />
        </Question>
      )}
    </FormSection>
  );
};
