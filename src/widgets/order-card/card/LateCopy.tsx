import type { ComponentProps } from 'react';
import { useIsDrawn } from '@core/hooks';
import { OrderPart } from '../OrderPart';

/** What the order's screen has in this place. It is only seen on the way there, so the card is drawn first. */
export const LateCopy = (props: Omit<ComponentProps<typeof OrderPart>, 'isCopy'>) =>
  useIsDrawn() && <OrderPart {...props} isCopy />;
