// React Navigation's stack router, with actions of our own that insert and remove routes.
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

type Aimed = { source?: string; target?: string };
type OwnAction = Aimed &
  (
    | { type: 'INSERT_SCREEN_BEFORE_LAST'; payload: { name: string; params?: object } }
    | { type: 'REMOVE_SCREENS'; payload: { of: (state: StackState) => [start: number, count: number] } }
  );

/** Inserts a route below the top one. Nothing moves, but going back now leads to it. */
export const insertScreenBeforeLast = (name: string, params?: object): OwnAction => ({
  type: 'INSERT_SCREEN_BEFORE_LAST',
  payload: { name, params },
});

/** Route 0 is the bottom one. */
export const removeScreens = (start: number, count: number): OwnAction => ({
  type: 'REMOVE_SCREENS',
  payload: { of: () => [start, count] },
});

export const removeLastScreens = (count: number): OwnAction => ({
  type: 'REMOVE_SCREENS',
  payload: { of: ({ routes }) => [routes.length - count, count] },
});

/** Of several routes of that name, the uppermost. */
export const removeScreenByName = (name: string): OwnAction => ({
  type: 'REMOVE_SCREENS',
  payload: {
    of: ({ routes }) => {
      const index = routes.findLastIndex((route) => route.name === name);
      return [index, index < 0 ? 0 : 1];
    },
  },
});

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
        if (!state.routeNames.includes(name)) return null; // a parent navigator may have it
        const key = `${name}-inserted-${(inserted += 1)}`;
        const route = { key, name, params: { ...config.routeParamList[name], ...params } };
        const routes = [...state.routes.slice(0, -1), route, ...state.routes.slice(-1)];
        return { ...state, index: state.index + 1, routes };
      }
      if (action.type === 'REMOVE_SCREENS') {
        const [start, count] = action.payload.of(state);
        const left = state.routes.filter((_, index) => index < start || index >= start + count);
        if (left.length === state.routes.length) return state;
        const routes = left.length > 0 ? left : state.routes.slice(0, 1); // a stack is never empty
        return { ...state, index: routes.length - 1, routes };
      }
      return stack.getStateForAction(state, action, config);
    },
  };
}
