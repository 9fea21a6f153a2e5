import { createContext } from 'react';

/** Of the item around it. */
export const ActionVariant = createContext<'default' | 'danger'>('default');
