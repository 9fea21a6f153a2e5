import type { Routes } from '@libs/ui/navigation/routes';
import {
  type NavigationAction,
  type Router,
  StackActions,
  type StackNavigationState,
} from '@react-navigation/native';

type State = StackNavigationState<Routes>;

/**
 * The browser's back button brings back what was on the screen, also what the last user saw before they signed
 * out. The lowest screen tells sessions apart: it stays for as long as one lasts.
 */
export const withoutEarlierSessions = <Action extends NavigationAction>({
  getStateForAction,
}: Router<State, Action>): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    if (action.type !== 'RESET') return getStateForAction(state, action, options);
    const target = action.payload as State | undefined;
    // After a reload the browser has only addresses to go back to, and "/" names no screen.
    if (!target) return getStateForAction(state, StackActions.popToTop() as Action, options);
    if (target.stale === false && target.routes[0]?.key !== state.routes[0]?.key) return state;
    return getStateForAction(state, action, options);
  },
});
