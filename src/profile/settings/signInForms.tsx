// The app doesn't change an account's address or password: these two forms send nothing, so no row leads to them.
import { useState } from 'react';

import { type ChangeField, ChangeFormView } from './ChangeFormView';

const sendNothing = () => undefined;

const useFields = (...labels: string[]) => {
  const [texts, setTexts] = useState<Record<string, string>>({});
  return labels.map((placeholder, index): ChangeField => ({
    placeholder,
    value: texts[placeholder] ?? '',
    onChange: (text) => setTexts((before) => ({ ...before, [placeholder]: text })),
    returnKeyType: index === labels.length - 1 ? 'done' : 'next',
    isPasswordField: placeholder.endsWith('Password'),
  }));
};

export const ChangeEmailContainer = () => (
  <ChangeFormView
    fields={useFields('New Email', 'Confirm New Email', 'Current Password')}
    submitText="Change Email"
    onSubmit={sendNothing}
  />
);

export const ChangePasswordContainer = () => (
  <ChangeFormView
    fields={useFields('Current Password', 'New Password', 'Confirm New Password')}
    submitText="Change Password"
    onSubmit={sendNothing}
    onForgotPasswordPress={sendNothing}
  />
);
