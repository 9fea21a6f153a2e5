import { ampli } from '@libs/data-access/ampli';

import { useUser } from '@/account/model/UserContext';

import { MoreView } from './MoreView';

export const MoreContainer = () => {
  const { appUser, logout } = useUser();
  return (
    <MoreView
      userInfo={{ username: appUser?.userName, email: appUser?.email }}
      logout={() => {
        ampli.settingsLogout();
        void logout();
      }}
    />
  );
};
