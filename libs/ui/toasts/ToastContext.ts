import { useFocusEffect } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useRef,
} from 'react';

/** A duration: until `hideToast` or the next toast. */
export const UNTIL_HIDDEN = Number.POSITIVE_INFINITY;

export interface ToastHostHandle {
  show: (content: ReactNode, duration?: number) => void;
  hide: () => void;
  showNotice: (text: string) => void;
  /** Only this one, or all. */
  clearNotices: (text?: string) => void;
}

export const ToastContext = createContext({
  /** Shows a toast for some milliseconds, in place of the one that is visible. */
  showToast: (_content: ReactNode, _duration?: number) => {},
  hideToast: () => {},
  /** For a loss, which the user must not miss: it stays until they close it, whatever toasts come and go. */
  showNotice: (_text: string) => {},
  toastRef: { current: null } as RefObject<ToastHostHandle | null>,
});

/** Hides the toasts of a screen when the user leaves it, or does what it is given instead. */
export const useHideToastOnBlur = (onBlur?: () => void) => {
  const { hideToast } = useContext(ToastContext);
  const latest = useRef(hideToast);
  useEffect(() => {
    latest.current = onBlur ?? hideToast;
  });
  useFocusEffect(useCallback(() => () => latest.current(), []));
};
