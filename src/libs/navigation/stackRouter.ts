// React Navigation's stack router, with additional actions that insert and remove routes.
import {
  type CommonNavigationAction,
  type ParamListBase,
  type Router,
  type StackActionType,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
} from '@react-navigation/native';

export type StackState = StackNavigationState<ParamListBase>;
type Route = { key?: string; state?: { routes: readonly Route[] } };

type Aimed = { source?: string; target?: string };
type OwnAction = Aimed &
  (
    | { type: 'INSERT_SCREEN_BEFORE_LAST'; payload: { name: string; params?: object } }
    | { type: 'REMOVE_SCREENS'; payload: { isRemoved: (index: number, state: StackState) => boolean } }
  );

/** Inserts a route below the top one. Nothing changes on screen, but going back now leads there. */
export const insertScreenBeforeLast = (name: string, params?: object): OwnAction => ({
  type: 'INSERT_SCREEN_BEFORE_LAST',
  payload: { name, params },
});

/** Removes `count` routes, starting with `start`. Route 0 is at the bottom. */
export const removeScreens = (start: number, count: number): OwnAction => ({
  type: 'REMOVE_SCREENS',
  payload: { isRemoved: (index) => index >= start && index < start + count },
});

export const removeLastScreens = (count: number): OwnAction => ({
  type: 'REMOVE_SCREENS',
  payload: { isRemoved: (index, { routes }) => index >= routes.length - count },
});

export const removeScreenByName = (name: string): OwnAction => ({
  type: 'REMOVE_SCREENS',
  payload: { isRemoved: (index, { routes }) => routes[index]?.name === name },
});

export const removeScreenByKey = (key: string): OwnAction => ({
  type: 'REMOVE_SCREENS',
  payload: { isRemoved: (index, { routes }) => routes[index]?.key === key },
});

const hasRoute = (state: { routes: readonly Route[] } | undefined, key: string): boolean =>
  state?.routes.some((route) => route.key === key || hasRoute(route.state, key)) ?? false;

let inserted = 0;

export function VeltoStackRouter(
  options: StackRouterOptions,
): Router<StackState, CommonNavigationAction | StackActionType | OwnAction> {
  const stack = StackRouter(options);
  return {
    ...stack,
    getStateForAction(state, action, config) {
      if (action.type === 'INSERT_SCREEN_BEFORE_LAST') {
        const { name, params } = action.payload;
        if (!state.routeNames.includes(name)) return null; // a parent navigator may contain it
        const key = `${name}-inserted-${(inserted += 1)}`;
        const route = { key, name, params: { ...config.routeParamList[name], ...params } };
        const routes = [...state.routes.slice(0, -1), route, ...state.routes.slice(-1)];
        return { ...state, index: state.index + 1, routes };
      }
      if (action.type === 'REMOVE_SCREENS') {
        const left = state.routes.filter((_, index) => !action.payload.isRemoved(index, state));
        if (left.length === state.routes.length) return state;
        const routes = left.length > 0 ? left : state.routes.slice(0, 1); // a stack is never empty
        return { ...state, index: routes.length - 1, routes };
      }
      // A screen stays mounted while it closes. If it went back again, it would close the one below.
      if (action.type === 'GO_BACK' && action.source && !hasRoute(state, action.source)) return state;
      if (action.type !== 'NAVIGATE') return stack.getStateForAction(state, action, config);
      // Opening a screen that is already open goes back to it, even from a link.
      const payload = { ...action.payload, pop: action.payload.pop ?? true };
      return stack.getStateForAction(state, { ...action, payload }, config);
    },
  };
}
