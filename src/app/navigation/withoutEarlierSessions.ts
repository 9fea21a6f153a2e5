import type { Routes } from '@libs/ui/navigation/routes';
import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';

type State = StackNavigationState<Routes>;

/**
 * The browser's back button brings back what was on the screen, also what the last user saw before they signed
 * out. The lowest screen tells sessions apart: it stays for as long as one lasts.
 */
export const withoutEarlierSessions = <Action extends NavigationAction>({
  getStateForAction,
}: Router<State, Action>): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    const isRecorded = action.type === 'RESET' && (action.payload as State).stale === false;
    if (isRecorded && (action.payload as State).routes[0]?.key !== state.routes[0]?.key) return state;
    return getStateForAction(state, action, options);
  },
});
