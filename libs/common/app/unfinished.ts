// Which screens hold something that the user hasn't saved. Whatever would close one of them asks here first.
import { create } from 'zustand';

export type Go = () => void;

export interface QuestionTexts {
  headerText?: string;
  subHeaderText?: string;
  closeText?: string;
  confirmText?: string;
  confirmButtonColor?: string;
}

/** What `ExitQuestion` asks, and what follows a "Yes". */
export const useHeldExit = create<{ held?: QuestionTexts & { go: Go } }>()(() => ({}));

interface UnfinishedForm {
  /** Of its route. */
  key: string;
  /** Asks, and goes on after a "Yes". */
  ask: (go: Go) => void;
}

export const unfinishedForms = new Map<string, UnfinishedForm>();

let isSettled = false;

/** One "Yes" is for all that closes with it. */
export const settle = (go: Go) => {
  isSettled = true;
  try {
    go();
  } finally {
    isSettled = false;
  }
};

/** Whether this form would lose something now, and nobody has agreed to that. */
export const mustAsk = (id: string) => !isSettled && unfinishedForms.has(id);

/** As much of a navigator's state as is needed here: a part of it may still be on its way. */
interface Screens {
  type?: string;
  routes: { key?: string; name: string; state?: object }[];
}

const keysIn = ({ routes }: Screens): (string | undefined)[] =>
  routes.flatMap(({ key, state }) => [key, ...(state ? keysIn(state as Screens) : [])]);

const formIn = (screens: Screens) => {
  const keys = keysIn(screens);
  return [...unfinishedForms.values()].findLast(({ key }) => keys.includes(key));
};

export const holdsUnfinished = (screens?: object) => !!screens && !!formIn(screens as Screens);

interface Target {
  screen?: string;
  params?: object;
  /** All its screens are replaced. */
  state?: object;
  pop?: boolean;
}

/** The screens that a navigator closes to show its target. */
const closedFor = ({ screen, params, state, pop }: Target, { type, routes }: Screens): Screens['routes'] => {
  if (state) return routes;
  const at = routes.findLastIndex(({ name }) => name === screen);
  const beneath = routes[at]?.state;
  return [
    ...(type === 'stack' && pop && at >= 0 ? routes.slice(at + 1) : []),
    ...(beneath && params ? closedFor(params, beneath as Screens) : []),
  ];
};

/**
 * Goes to a place that may lie beneath unfinished forms. A navigator that gets its new screen through parameters
 * asks none of those that it closes.
 */
export const leadTo = (target: Target, screens: object | undefined, go: Go) => {
  const form = !isSettled && screens && formIn({ routes: closedFor(target, screens as Screens) });
  if (form) form.ask(() => settle(go));
  else go();
};
