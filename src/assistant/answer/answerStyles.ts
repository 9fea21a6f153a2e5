import { Platform } from 'react-native';

export const bodyText = 'font-secondary-600 text-16 text-text-neutral-02';

export const codeFont = { fontFamily: Platform.OS === 'ios' ? 'Menlo' : 'monospace', fontSize: 14 };
export const codeBackground = { backgroundColor: 'rgba(0, 0, 0, 0.05)' };
