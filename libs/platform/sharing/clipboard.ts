import { setStringAsync } from 'expo-clipboard';

/** False when the browser refuses. */
export const copyText = (text: string) => setStringAsync(text).catch(() => false);
