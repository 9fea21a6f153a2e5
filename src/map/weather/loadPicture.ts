import { Image } from 'react-native';

/** Brings a picture to the phone, to be drawn without a wait. */
export const loadPicture = async (address: string) => void (await Image.prefetch(address));
