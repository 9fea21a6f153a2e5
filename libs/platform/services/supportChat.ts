import Intercom from '@intercom/intercom-react-native';
import { settings } from '@libs/settings';
import { Platform } from 'react-native';

const { app, iosKey, androidKey } = settings.services.supportChat;
const key = Platform.OS === 'ios' ? iosKey : androidKey;

/** Without a key nothing is called, and nothing fails. */
const unlessSilent = async (call: () => Promise<unknown>) => {
  if (key) await call();
};

/** To be called before anything else here. Android may not be ready yet and rejects with "Activity is null". */
export const startSupportChat = () => unlessSilent(() => Intercom.initialize(key, app));

/** The backend's proof that the next user to log in is who they say. */
export const setSupportChatHash = (hash: string) => unlessSilent(() => Intercom.setUserHash(hash));

export const logInToSupportChat = (user: { userId: string; email: string }) =>
  unlessSilent(() => Intercom.loginUserWithUserAttributes(user));

export const logInToSupportChatAsVisitor = () => unlessSilent(() => Intercom.loginUnidentifiedUser());

export const logOutOfSupportChat = () => unlessSilent(() => Intercom.logout());

/** Resolves once the chat is shown. */
export const openSupportChat = () => unlessSilent(() => Intercom.present());
