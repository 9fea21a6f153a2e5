import { createContext, useContext } from 'react';

/** Closes the sheet around it. */
export const CloseActionSheet = createContext(() => {});
export const useCloseActionSheet = () => useContext(CloseActionSheet);
