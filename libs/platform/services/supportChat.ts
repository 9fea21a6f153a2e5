import Intercom from '@intercom/intercom-react-native';
import { settings } from '@libs/settings';
import { addPushTokenListener, getDevicePushTokenAsync } from 'expo-notifications';
import { Platform } from 'react-native';

const { app, iosKey, androidKey } = settings.services.supportChat;
const key = Platform.OS === 'ios' ? iosKey : androidKey;

/** Without a key nothing is called, and nothing fails. */
const unlessSilent = async (call: () => Promise<unknown>) => {
  if (key) await call();
};

/** Without the device's token no reply comes as a push message. On Android `PushReceiver` hands it over. */
const handOverPushToken = () => {
  addPushTokenListener(({ data }) => void Intercom.sendTokenToIntercom(data).catch(() => undefined));
  // Asks no question. Offline there is none; the listener hears of it later.
  getDevicePushTokenAsync().catch(() => undefined);
};

/** To be called before anything else here. Android may not be ready yet and rejects with "Activity is null". */
export const startSupportChat = () =>
  unlessSilent(async () => {
    await Intercom.initialize(key, app);
    if (Platform.OS === 'ios') handOverPushToken();
  });

/** The backend's proof that the next user to log in is who they say. */
export const setSupportChatHash = (hash: string) => unlessSilent(() => Intercom.setUserHash(hash));

export const logInToSupportChat = (user: { userId: string; email: string }) =>
  unlessSilent(() => Intercom.loginUserWithUserAttributes(user));

export const logInToSupportChatAsVisitor = () => unlessSilent(() => Intercom.loginUnidentifiedUser());

export const logOutOfSupportChat = () => unlessSilent(() => Intercom.logout());

/** Resolves once the chat is shown. */
export const openSupportChat = () => unlessSilent(() => Intercom.present());
