import { createContext } from 'react';
import { useRequired } from '@core/requiredContext';
import {
  createUseContextAtom,
  createUseContextAtomValue,
  createUseContextMapAtomValue,
  createUseContextMapAtomValueNullable,
} from './atomHooks';
import type { OrderDataContextValue } from './orderData';

/** This value is created once per screen and never changes. Only the atoms in it do. */
export const OrderDataContext = createContext<OrderDataContextValue | null>(null);

export function useOrderDataContext(): OrderDataContextValue;
export function useOrderDataContext<Part>(select: (data: OrderDataContextValue) => Part): Part;
export function useOrderDataContext(select: (data: OrderDataContextValue) => unknown = (data) => data) {
  const data = useRequired(OrderDataContext, 'Empty OrderDataContext');
  return select(data);
}

export const useContextAtom = createUseContextAtom(useOrderDataContext);
export const useContextAtomValue = createUseContextAtomValue(useOrderDataContext);
export const useContextMapAtomValue = createUseContextMapAtomValue(useOrderDataContext);
export const useContextMapAtomValueNullable = createUseContextMapAtomValueNullable(useOrderDataContext);
