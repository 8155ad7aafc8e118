import type { ComponentProps } from 'react';
import { useIsDrawn } from '@core/hooks';
import { OrderPart } from '../OrderPart';

/**
 * The corresponding element of the order's screen. It is only visible during the animation, so the card is drawn
 * first.
 */
export const LateCopy = (props: Omit<ComponentProps<typeof OrderPart>, 'isCopy'>) =>
  useIsDrawn() && <OrderPart {...props} isCopy />;
