import { createContext } from 'react';

/** The id of the text that says what is wrong with the field inside. */
export const ErrorIdContext = createContext<string | undefined>(undefined);
