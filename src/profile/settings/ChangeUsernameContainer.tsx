import { useMutation } from '@apollo/client/react';
import { useAction } from '@libs/common/app/useAction';
import { errorText } from '@libs/data-access/client/errorText';
import { UPDATE_USER } from '@libs/data-access/operations/account';
import { failIfOffline } from '@libs/platform/network/failIfOffline';
import { pause } from '@libs/platform/pause';
import { useTell } from '@libs/ui/toasts/useTell';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useUser } from '@/account/model/UserContext';

import { ChangeFormView } from './ChangeFormView';

export const ChangeUsernameContainer = () => {
  const navigation = useNavigation();
  const { appUser, showChange } = useUser();
  const tell = useTell();
  const [updateUser] = useMutation(UPDATE_USER);
  const [text, setText] = useState(appUser?.userName ?? '');
  const [formError, setFormError] = useState('');

  const [submit, isSubmitting] = useAction(async () => {
    const userName = text.trim();
    setFormError(userName ? '' : 'Username cannot be blank');
    if (!userName) return;
    try {
      failIfOffline();
      await updateUser({ variables: { userName } });
    } catch (error) {
      setFormError(errorText(error));
      return;
    }
    showChange(() => ({ userName }));
    tell.success(`Username has been updated to ${userName}.`);
    await pause(2000);
    if (navigation.isFocused()) navigation.goBack();
  });

  return (
    <ChangeFormView
      fields={[{ placeholder: 'Username', value: text, onChange: setText, returnKeyType: 'next' }]}
      submitText="Change Username"
      onSubmit={() => void submit()}
      isSubmitting={isSubmitting}
      formError={formError}
    />
  );
};
