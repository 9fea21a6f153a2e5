import { useWrite } from '@libs/common/app/useWrite';
import { errorText } from '@libs/data-access/client/errorText';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { PanelSheet } from '@libs/ui/sheets/PanelSheet';
import { useTell } from '@libs/ui/toasts/useTell';
import { Button } from '@libs/ui/UiKit';
import { useEffect, useRef, useState } from 'react';

import { isValidEmail } from '@/shops/model/isValidEmail';
import { LabeledTextField } from '@/shops/parts/fields';

import type { Invitation } from './useCrewChanges';

const NOT_SENT = 'Could not send invitation.';

interface Props {
  onClose: () => void;
  onSubmit: (invitation: Invitation) => Promise<void>;
}

/** Shown as long as it is mounted, so it always opens empty. */
export const InviteCrewMemberModal = ({ onClose, onSubmit }: Props) => {
  const [firstName, setFirstName] = useState('');
  const [lastName, setLastName] = useState('');
  const [email, setEmail] = useState('');
  const [error, setError] = useState('');
  const { write, isBusy } = useWrite();
  const tell = useTell(2500);
  /** An answer that comes after the form was closed must not close the next one. */
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  const submit = () =>
    void write(
      async () => {
        setError('');
        await onSubmit({
          email: email.trim(),
          firstName: firstName.trim() || undefined,
          lastName: lastName.trim() || undefined,
        });
        if (isOpen.current) onClose();
      },
      (failure) =>
        isOpen.current ? setError(errorText(failure, NOT_SENT)) : tell.failure(NOT_SENT)(failure),
    );
  const send = () => (isValidEmail(email) ? submit() : setError('Enter a valid email address.'));

  return (
    <PanelSheet visible title="Invite Crew Member" closeLabel="Close" onClose={onClose}>
      <LabeledTextField
        label="FIRST NAME (OPTIONAL)"
        accessibilityLabel="Crew member first name"
        placeholder="Jane"
        autoCapitalize="words"
        autoCorrect={false}
        value={firstName}
        onChangeText={setFirstName}
      />
      <LabeledTextField
        label="LAST NAME (OPTIONAL)"
        accessibilityLabel="Crew member last name"
        placeholder="Doe"
        autoCapitalize="words"
        autoCorrect={false}
        value={lastName}
        onChangeText={setLastName}
      />
      <LabeledTextField
        label="EMAIL"
        accessibilityLabel="Crew member email"
        placeholder="jane@example.com"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        value={email}
        onChangeText={setEmail}
        onSubmitEditing={send}
      />
      {!!error && <ErrorText>{error}</ErrorText>}
      <Button size="large" fullWidth accessibilityLabel="Send invitation" disabled={isBusy} onPress={send}>
        <Button.Text>{isBusy ? 'Sending…' : 'Send Invitation'}</Button.Text>
      </Button>
    </PanelSheet>
  );
};
