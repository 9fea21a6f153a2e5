import { recordCall } from './recorder';
import type * as phone from './supportChat';
import { supportChat } from './supportChatPanel';

const record =
  (call: string) =>
  async (...args: unknown[]) =>
    recordCall('supportChat', call, ...args);

export const startSupportChat: typeof phone.startSupportChat = record('start');
export const setSupportChatHash: typeof phone.setSupportChatHash = record('setHash');
export const logInToSupportChat: typeof phone.logInToSupportChat = record('logIn');
export const logInToSupportChatAsVisitor: typeof phone.logInToSupportChatAsVisitor = record('logInAsVisitor');

export const logOutOfSupportChat: typeof phone.logOutOfSupportChat = async () => {
  recordCall('supportChat', 'logOut');
  supportChat.setState({ open: false, messages: [] });
};

export const openSupportChat: typeof phone.openSupportChat = async () => {
  recordCall('supportChat', 'open');
  supportChat.setState({ open: true });
};
