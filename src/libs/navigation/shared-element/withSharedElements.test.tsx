import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { CardAnimationContext } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react';
import { type ReactNode, useEffect } from 'react';
import { Text } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { expect, it } from 'vitest';
import { type ScreenTransition, useScreenTransition } from './screenTransition';
import { SharedElement } from './SharedElement';
import { SharedElementOverlay } from './SharedElementOverlay';
import { SharedElementTransitionProvider } from './SharedElementTransitionProvider';
import { useTransitionSettled } from './transitions';
import { emptyStyle } from './transitionStyles';
import { scaleOverlayStyle, withSharedElements } from './withSharedElements';

type Params = { animationEnabled?: boolean };

const Title = ({ routeKey }: { routeKey: string }) => (
  <SharedElement id="title" routeKey={routeKey} transitionStyle={emptyStyle}>
    <Text>Уборка</Text>
  </SharedElement>
);
const isFlying = () => screen.getAllByText('Уборка').length > 2;

/** A list with an order screen on top, and the events the stack sends for its card. */
function openOrder({ params = {}, hasCard = true }: { params?: Params; hasCard?: boolean } = {}) {
  let now: ScreenTransition | null = null;
  let settled: SharedValue<number> | undefined;
  const list = { key: 'list', name: 'list' };
  const order = { key: 'order', name: 'order', params };
  const stack = { routes: [list, order], index: 1 };
  const listeners = new Map<string, (event: object) => void>();
  const navigation = {
    getState: () => stack,
    addListener: (type: string, listener: (event: object) => void) => {
      listeners.set(type, listener);
      return () => void listeners.delete(type);
    },
  };
  const Order = withSharedElements(
    () => {
      now = useScreenTransition('order');
      return <Title routeKey="order" />;
    },
    {
      overlayStyle: scaleOverlayStyle,
      sharedElements: () => ['title'],
      animationEnabled: (route) => (route.params as Params).animationEnabled ?? true,
    },
  );
  const List = () => {
    const changes = useTransitionSettled();
    useEffect(() => {
      settled = changes;
    });
    return <Title routeKey="list" />;
  };
  const draw = (card: ReactNode) => (
    <SharedElementTransitionProvider>
      <List />
      {card}
      <SharedElementOverlay />
    </SharedElementTransitionProvider>
  );
  const { rerender } = render(
    draw(
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={order}>
          <CardAnimationContext value={hasCard ? ({} as never) : undefined}>
            <Order />
          </CardAnimationContext>
        </NavigationRouteContext>
      </NavigationContext>,
    ),
  );
  const send = (type: string, closing?: boolean) => act(() => listeners.get(type)?.({ data: { closing } }));
  const show = (...routes: (typeof list)[]) => Object.assign(stack, { routes, index: routes.length - 1 });
  const steps = {
    opens: () => send('transitionStart', false),
    'has opened': () => send('transitionEnd', false),
    'goes back': () => {
      show(list);
      send('transitionStart', true);
    },
    /** The stack only removes the route after reporting the end of the transition. */
    'is swiped away': () => {
      send('transitionStart', true);
      send('transitionEnd', true);
      show(list);
      send('blur');
    },
    'is covered': () => {
      show(list, order, { key: 'chat', name: 'chat' });
      send('blur');
    },
    'is gone': () => {
      const before = settled!.get();
      rerender(draw(null));
      expect(settled!.get()).toBeGreaterThan(before);
    },
  };
  return {
    run: (...names: (keyof typeof steps)[]) => names.forEach((name) => steps[name]()),
    tell: () => ({
      isComplete: now!.isComplete,
      isOpened: now!.gesture.isOpened.get(),
      isClosing: now!.isClosing,
      isFlying: isFlying(),
    }),
  };
}
type Step = Parameters<ReturnType<typeof openOrder>['run']>[number];

const [opening, open] = [{}, { isComplete: true, isOpened: true }];
const [closing, flying] = [{ isClosing: true }, { isFlying: true }];
const withoutFlight = { animationEnabled: false };

it.each<[Step[], object, Params?]>([
  [['opens'], { ...opening, ...flying }],
  [['opens', 'has opened'], open],
  [['opens', 'goes back'], { ...closing, ...flying }],
  [['opens', 'is covered'], opening],
  [['opens', 'is covered', 'has opened'], open],
  [['is covered', 'opens', 'has opened'], open],
  [['opens', 'has opened', 'goes back'], { ...open, ...closing, ...flying }],
  [['opens', 'has opened', 'is swiped away'], { ...open, ...closing, ...flying }],
  // A cancelled swipe ends as if the screen had opened again.
  [['opens', 'has opened', 'opens'], open],
  [['opens', 'has opened', 'goes back', 'opens'], { ...open, ...flying }],
  [['opens', 'has opened', 'goes back', 'opens', 'has opened'], open],
  [['opens'], opening, withoutFlight],
  [['opens', 'has opened'], open, withoutFlight],
  [['opens', 'has opened', 'goes back'], { ...open, ...closing }, withoutFlight],
])('an order that %j', (steps, told, params) => {
  const order = openOrder({ params });
  order.run(...steps);
  const nothing = { isComplete: false, isOpened: false, isClosing: false, isFlying: false };
  expect(order.tell()).toEqual({ ...nothing, ...told });
  order.run('is gone');
  expect(isFlying()).toBe(false);
});

it('a screen that is alone in the stack is open at once', () => {
  expect(openOrder({ hasCard: false }).tell()).toMatchObject(open);
});
