import { getCalendars } from 'expo-localization';

const read = () => getCalendars()[0]?.timeZone;
/** The engine's own, which it keeps for as long as it runs. */
const known = read();

/** Whether the phone is in another time zone than all times that the app reads and writes. */
export const hasLeftTimeZone = () => read() !== known;
