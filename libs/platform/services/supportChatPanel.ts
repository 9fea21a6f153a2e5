import { createStore } from 'zustand/vanilla';

/** The chat that stands in for the vendor's in the browser. */
export const supportChat = createStore<{ open: boolean; messages: string[] }>()(() => ({
  open: false,
  messages: [],
}));
