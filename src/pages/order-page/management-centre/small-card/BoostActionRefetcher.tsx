import { memo, useEffect } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useContextAtomValue } from '../../store/context';
import type { ActionRecord } from '../managementCenter';

/** A longer timer would fire immediately. */
const LONGEST_WAIT = 2 ** 31 - 1;

type BoostActionRefetcherProps = { actions: readonly ActionRecord[]; refetchOrder: () => void };

/** Refetches the order when it can be boosted again. */
export const BoostActionRefetcher = memo(function BoostActionRefetcher({
  actions,
  refetchOrder,
}: BoostActionRefetcherProps) {
  const boostTime = useContextAtomValue(({ order }) => order.expectedBoostTime);
  const isNeverPossible = useContextAtomValue(({ order }) => order.boostDisabledForever);
  const boost = actions.find(({ type }) => type === 'BOOST_ORDER');
  const isPossible = Boolean(boost && 'enabled' in boost && boost.enabled);
  const refetch = usePersistCallback(refetchOrder);
  useEffect(() => {
    const wait = Math.ceil(boostTime - Date.now());
    if (isPossible || isNeverPossible || wait <= 0) return;
    const timer = setTimeout(refetch, Math.min(wait, LONGEST_WAIT));
    return () => clearTimeout(timer);
  }, [isPossible, isNeverPossible, boostTime, refetch]);
  return null;
});
