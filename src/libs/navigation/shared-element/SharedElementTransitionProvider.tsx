import { type ReactNode, useState } from 'react';
import { makeTransitions, TransitionsContext } from './transitions';

export function SharedElementTransitionProvider({ children }: { children: ReactNode }) {
  const [transitions] = useState(makeTransitions);
  return <TransitionsContext value={transitions}>{children}</TransitionsContext>;
}
