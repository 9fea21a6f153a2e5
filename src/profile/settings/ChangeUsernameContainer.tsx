import { useMutation } from '@apollo/client/react';
import { errorText } from '@libs/data-access/client/errorText';
import { UPDATE_USER } from '@libs/data-access/operations/account';
import { pause } from '@libs/platform/pause';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { SuccessToast, ToastContext } from '@libs/ui/toasts';
import { Button } from '@libs/ui/UiKit';
import { useNavigation } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { View } from 'react-native';

import { useUser } from '@/account/model/UserContext';
import { failIfOffline } from '@/profile/parts/failures';
import { Hint, Page } from '@/profile/parts/Page';
import { useAction } from '@/profile/parts/useAction';

export const ChangeUsernameContainer = () => {
  const navigation = useNavigation();
  const { appUser, refetchAppUser } = useUser();
  const { showToast } = useContext(ToastContext);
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
    refetchAppUser().catch(() => undefined);
    showToast(<SuccessToast>{`Username has been updated to ${userName}.`}</SuccessToast>, 1500);
    await pause(2000);
    if (navigation.isFocused()) navigation.goBack();
  });

  return (
    <Page>
      <View className="gap-2 rounded-xl bg-background-neutral-03 p-4">
        <Hint>Username</Hint>
        <CustomTextInputField
          designType="underline"
          hideLabel
          accessibilityLabel="Username"
          autoCorrect={false}
          clearButtonMode="while-editing"
          returnKeyType="next"
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => void submit()}
        />
        {!!formError && <ErrorText className="text-14">{formError}</ErrorText>}
      </View>
      <Button size="large" fullWidth disabled={isSubmitting} onPress={submit}>
        <Button.Text>Change Username</Button.Text>
      </Button>
    </Page>
  );
};
