export { getMapAtom, getMapAtomNullable, type Store } from './atoms';
export {
  useContextAtom,
  useContextAtomValue,
  useContextMapAtomValue,
  useContextMapAtomValueNullable,
  useOrderDataContext,
} from './context';
export { getSortedReplies } from './lists';
export type { OrderDataContextValue, OrderRoute } from './orderData';
export { OrderDataContextWrapper } from './OrderDataContextWrapper';
export { OrderPrigsCard } from './OrderPrigsCard';
