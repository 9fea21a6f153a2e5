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
export const useHeldExit = create<{ held?: QuestionTexts & { id: string; go: Go } }>()(() => ({}));

interface UnfinishedForm {
  /** Of its route. */
  key: string;
  /** Asks, and goes on after a "Yes". */
  ask: (go: Go) => void;
  /** New parameters take nothing away from it. */
  takesParams: boolean;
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
  routes: { key?: string; name: string; params?: object; state?: object }[];
}

const keysIn = ({ routes }: Screens): (string | undefined)[] =>
  routes.flatMap(({ key, state }) => [key, ...(state ? keysIn(state as Screens) : [])]);

/** The one that was begun last comes first. */
const formsIn = (screens: Screens) => {
  const keys = keysIn(screens);
  return [...unfinishedForms.values()].toReversed().filter(({ key }) => keys.includes(key));
};

export const holdsUnfinished = (screens?: object) => !!screens && formsIn(screens as Screens).length > 0;

interface Target {
  screen?: string;
  params?: object;
  /** All its screens are replaced. */
  state?: object;
  pop?: boolean;
}

/** The forms that a navigator takes away to show its target, those on top first. */
const lostFor = ({ screen, params, state, pop }: Target, { type, routes }: Screens): UnfinishedForm[] => {
  if (state) return formsIn({ routes });
  const at = routes.findLastIndex(({ name }) => name === screen);
  const shown = routes[at];
  const above = type === 'stack' ? routes.slice(at + 1) : [];
  // It opens anew, on top.
  if (!shown || (above.length > 0 && !pop)) return [];
  const over = formsIn({ routes: above });
  if (shown.state) return params ? [...over, ...lostFor(params, shown.state as Screens)] : over;
  // The same screen for another thing, such as the next group.
  const isOther = JSON.stringify(params) !== JSON.stringify(shown.params);
  return [...over, ...(isOther ? formsIn({ routes: [shown] }).filter((form) => !form.takesParams) : [])];
};

/**
 * Goes to a place that may lie beneath unfinished forms. A navigator that gets its new screen through parameters
 * asks none of those that it closes.
 */
export const leadTo = (target: Target, screens: object | undefined, go: Go) => {
  const form = !isSettled && screens && lostFor(target, screens as Screens)[0];
  if (form) form.ask(() => settle(go));
  else go();
};
