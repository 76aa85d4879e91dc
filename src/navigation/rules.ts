import { CommonActions, type NavigationAction, type NavigationState, type Router } from '@react-navigation/native';
import { navigationReference } from './reference';

interface NavigatePayload {
  name: string;
  params?: object;
}

const navigatePayload = (action: NavigationAction) =>
  action.type === 'NAVIGATE' ? (action.payload as NavigatePayload) : undefined;

function focusedTabs() {
  const stack = navigationReference.getRootState();
  return stack?.routes[stack.index].state;
}

const withPayload = <Action extends NavigationAction>(action: Action, payload: object): Action => ({
  ...action,
  payload: { ...action.payload, ...payload },
});

/** A host is told of a tab through its parameters. The tab asked for last time must not be asked for again. */
function withoutOldTab(open: object | undefined, params: object | undefined) {
  return open && 'screen' in open ? { screen: undefined, params: undefined, ...params } : params;
}

/** Navigating returns to the topmost open route of that name and merges the parameters. */
export function stackRules<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const target = navigatePayload(action);
      if (!target) return router.getStateForAction(state, action, options);

      const host = state.routes[state.index];
      if (!state.routeNames.includes(target.name) && focusedTabs()?.routes.some(tab => tab.name === target.name)) {
        const toOwnTab = CommonActions.navigate(
          host.name,
          { screen: target.name, params: target.params },
          { merge: true },
        );
        return router.getStateForAction(state, toOwnTab as Action, options);
      }

      const open = state.routes.findLast(route => route.name === target.name);
      const params = withoutOldTab(open?.params, target.params);
      return router.getStateForAction(state, withPayload(action, { params, pop: true, merge: true }), options);
    },
  };
}

/** A tab keeps its parameters, a reset belongs to the stack, and the tabs of a covered screen stay as they are. */
export function tabRules<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (action.type === 'RESET') return null;
      if (!navigatePayload(action)) return router.getStateForAction(state, action, options);
      if (action.source && focusedTabs()?.key !== state.key) return null;
      return router.getStateForAction(state, withPayload(action, { merge: true }), options);
    },
  };
}
