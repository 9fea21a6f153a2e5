import { useNavigation } from '@react-navigation/native';

import { setFields, useJournalForm } from '@/journal/catch/form/state/JournalFormProvider';
import type { JournalFormValues } from '@/journal/catch/form/state/journalFormSchema';

/** How every picker ends: it writes its fields and closes. A second press doesn't close the form too. */
export const usePick = () => {
  const form = useJournalForm();
  const navigation = useNavigation();
  return (fields: Partial<JournalFormValues>) => {
    if (!navigation.isFocused()) return;
    setFields(form, fields);
    navigation.goBack();
  };
};
