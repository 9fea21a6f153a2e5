import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { createObservable } from '@libs/platform/observable';
import {
  type ComponentType,
  type PropsWithChildren,
  type RefObject,
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';

/** Longer than a sheet takes to slide away. */
const UNTIL_GONE_MS = 600;

const createContainer = (Around: ComponentType<PropsWithChildren>) => {
  const isGone = createObservable(false);
  const Container = ({ children }: PropsWithChildren) =>
    useSyncExternalStore(isGone.listen, isGone.get) ? null : <Around>{children}</Around>;
  return { isGone, Container };
};

/**
 * A sheet is drawn elsewhere, and slides away by itself once its owner is unmounted. But one that has not moved yet
 * would stay, and so would one that a finger catches on its way. Returns the container that removes it in any case.
 */
export const useSheetRemoval = (
  modal: RefObject<BottomSheetModal | null>,
  hasNotMovedYet: () => boolean,
  Around: ComponentType<PropsWithChildren>,
) => {
  const [{ isGone, Container }] = useState(() => createContainer(Around));
  const removal = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    // In development effects also run again for an owner that stays.
    clearTimeout(removal.current);
    const sheet = modal.current;
    return () => {
      removal.current = setTimeout(() => isGone.set(true), UNTIL_GONE_MS);
      if (!hasNotMovedYet()) return;
      // The first call only marks it as leaving; the second finds it at the bottom, and removes it.
      sheet?.dismiss();
      sheet?.dismiss();
    };
  }, [modal, hasNotMovedYet, isGone]);
  return Container;
};
