import { createContext, type PropsWithChildren, useContext } from 'react';

export const globalAnimationDuration = 250;

const withoutAnimation = { triggerAnimation: () => {} };
const GlobalAnimationContext = createContext(withoutAnimation);

/** The place for an animation over the whole app once a reel is sent. None is shown: callers go by their own timing. */
export const GlobalAnimationProvider = ({ children }: PropsWithChildren) => (
  <GlobalAnimationContext value={withoutAnimation}>{children}</GlobalAnimationContext>
);

export const useGlobalAnimation = () => useContext(GlobalAnimationContext);
