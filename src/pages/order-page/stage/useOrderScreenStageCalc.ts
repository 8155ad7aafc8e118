import { useCallback, useEffect, useMemo, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import {
  changeStage,
  getStageInitial,
  getStageSimple,
  getStageWithDefault,
  type StageFacts,
  type StageMove,
} from './stage';

/**
 * What the screen shows. This is first determined once everything has loaded. After that, stage changers update it.
 */
export function useOrderScreenStageCalc(facts: StageFacts) {
  const [state, setState] = useState(() => changeStage(getStageWithDefault(), getStageInitial(facts)));
  const begin = usePersistCallback(() => setState((stage) => changeStage(stage, getStageInitial(facts))));
  const { isEverythingFetched } = facts;
  useEffect(() => {
    if (isEverythingFetched) begin();
  }, [isEverythingFetched, begin]);
  const setStateSimple = useCallback(
    (...move: StageMove) => setState((stage) => changeStage(stage, getStageSimple(...move))),
    [],
  );
  return useMemo(() => ({ state, setStateSimple }), [state, setStateSimple]);
}
