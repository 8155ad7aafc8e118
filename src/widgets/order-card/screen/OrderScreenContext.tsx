import { type ReactNode, useLayoutEffect, useMemo } from 'react';
import { createContextStore } from '@core/contextStore';
import { SCREENS } from '@libs/navigation';
import { type OrderScreenRenderValues, useOrderScreenRenderCalc } from './useOrderScreenRenderCalc';

/** What the screen before knows of the order. The header shows it until the order has come. */
type OrderScreenOpening = {
  title?: string;
  titleHeight?: number;
  viewsCount?: number;
  repliesCount?: number;
};

/** What an order's screen decides and measures. What the server says of the order is in the order's store. */
export type OrderScreenContextValue = {
  render: OrderScreenRenderValues;
  shared: { initTitle?: string; viewsCount?: number; repliesCount?: number };
};

const { Provider, usePart, useChange } = createContextStore<OrderScreenContextValue>(
  'OrderScreenContext',
  'Empty OrderScreenContext',
);

export const useOrderScreenContext = usePart;

function Update({ value }: { value: OrderScreenContextValue }) {
  const change = useChange();
  useLayoutEffect(() => change(() => value), [change, value]);
  return null;
}

type OrderScreenContextWrapperProps = {
  routeName: string;
  routeParams: OrderScreenOpening;
  /** The order's card has become the screen. */
  isSharedAnimationComplete: boolean;
  children: ReactNode;
};

export function OrderScreenContextWrapper({
  routeName,
  routeParams: { title, titleHeight, viewsCount, repliesCount },
  isSharedAnimationComplete,
  children,
}: OrderScreenContextWrapperProps) {
  const render = useOrderScreenRenderCalc({
    titleHeight,
    isWithRaiseBottomSheetAnimation: routeName === SCREENS.ORDER.DETAIL,
    isSharedAnimationComplete,
  });
  const value = useMemo(
    () => ({ render, shared: { initTitle: title, viewsCount, repliesCount } }),
    [render, title, viewsCount, repliesCount],
  );
  return (
    <Provider initial={value}>
      <Update value={value} />
      {children}
    </Provider>
  );
}
