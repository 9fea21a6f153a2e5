import { contactSupport } from '@libs/common/app/contactSupport';
import { useWrite } from '@libs/common/app/useWrite';
import { settings } from '@libs/settings';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { ActionModal } from '@libs/ui/modals/ActionModal';
import { useTell } from '@libs/ui/toasts/useTell';
import { Button } from '@libs/ui/UiKit';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Text } from 'react-native';

import { useUser } from '@/account/model/UserContext';
import { TRY_AGAIN } from '@/profile/parts/failures';
import { Hint, Page } from '@/profile/parts/Page';

interface FeedbackProps {
  onClose: () => void;
  onDelete: (reason: string) => void;
}

const DeleteAccountFeedbackModal = ({ onClose, onDelete }: FeedbackProps) => {
  const [reason, setReason] = useState('');
  return (
    <ActionModal
      headerText="We're sorry to see you go."
      subHeaderText="Would you be willing to let us know why you're deleting your account?"
      closeText="Back"
      confirmText="Delete"
      handleClose={onClose}
      handleConfirm={() => onDelete(reason)}
    >
      <CustomTextInputField
        designType="filled"
        noShadow
        hideLabel
        multiline
        placeholder="Specific reason"
        autoCapitalize="sentences"
        value={reason}
        onChangeText={setReason}
      />
    </ActionModal>
  );
};

export const DeleteAccount = () => {
  const navigation = useNavigation();
  const { appUser, deleteAccount, logout } = useUser();
  const { write, isBusy: isDeleting } = useWrite({ say: useTell(2000).problem });
  const [isAsking, setAsking] = useState(false);

  const logoutAndDeleteUser = (reason: string) => {
    setAsking(false);
    void write(async () => {
      await deleteAccount({ variables: { id: String(appUser?.id), bundleId: settings.brand.appId, reason } });
      await logout();
    }, TRY_AGAIN);
  };

  return (
    <Page className="justify-center px-6">
      <Text accessibilityRole="header" className="text-center font-primary-600 text-20 text-text-neutral-01">
        Are you sure you want to delete your account?
      </Text>
      <Hint className="mb-2 text-center text-16">
        You're going to lose access to all your private waypoints, offline maps, routes and My Waters. These
        are unrecoverable. Are you sure you want to delete your account?
      </Hint>
      <Button fullWidth disabled={isDeleting} onPress={() => setAsking(true)}>
        {isDeleting ? <Button.ActivityIndicator /> : <Button.Text>Delete Account</Button.Text>}
      </Button>
      <Button fullWidth className="bg-transparent" onPress={() => contactSupport().catch(console.debug)}>
        <Button.Text className="text-text-neutral-03">Contact Support</Button.Text>
      </Button>
      <Button fullWidth className="bg-transparent" onPress={() => navigation.goBack()}>
        <Button.Text className="text-text-neutral-03">Go Back</Button.Text>
      </Button>
      {isAsking && (
        <DeleteAccountFeedbackModal onClose={() => setAsking(false)} onDelete={logoutAndDeleteUser} />
      )}
    </Page>
  );
};
