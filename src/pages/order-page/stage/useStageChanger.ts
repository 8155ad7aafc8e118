import { useEffect, useRef } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
import { useOrderScreenContext } from './orderScreenContext';
import type { ChangerFacts, StageChanger } from './stageChangers';

/** Up to this scroll offset, the list counts as being at its top. */
const MAX_SCROLL_FOR_READY = 10;

/** While `isAwaited`, calls `fn` as soon as the list is at its top. */
function useOnScrollTopPosition(isAwaited: boolean, fn: () => void): void {
  const scrollOffset = useOrderScreenContext(({ render }) => render.scrollOffset);
  const call = usePersistCallback(fn);
  useAnimatedReaction(
    () => isAwaited && scrollOffset.get() <= MAX_SCROLL_FOR_READY,
    (isReady, wasReady) => {
      if (isReady && !wasReady) scheduleOnRN(call);
    },
    [isAwaited],
  );
}

function useChange({ name, isDue, isOnce, move, reasons = [] }: StageChanger, facts: ChangerFacts) {
  const hasRun = useRef(false);
  const setStateSimple = useOrderScreenContext(({ stage }) => stage.setStateSimple);
  const logFetchers = useOrderScreenContext((screen) => screen.logFetchers);
  return usePersistCallback(() => {
    // The call may come late, from the UI thread.
    if (!isDue(facts) || (isOnce && hasRun.current)) return;
    hasRun.current = true;
    const extraData = {
      stageChanger: name,
      ...Object.fromEntries(reasons.map((fact) => [fact, facts[fact]])),
    };
    logger.debug({ msgData: { extraData } }, 'run stage changer', logFetchers);
    setStateSimple(...move(facts));
  });
}

/** Changes the screen as soon as the changer is due. */
export function useStageChanger(changer: StageChanger, facts: ChangerFacts): void {
  const change = useChange(changer, facts);
  const isDue = changer.isDue(facts);
  useEffect(() => {
    if (isDue) change();
  }, [isDue, change]);
}

/** Waits until the list is at its top, so that nothing moves while the customer is reading. */
export function useStageChangerAtTop(changer: StageChanger, facts: ChangerFacts, isAwaited?: boolean): void {
  useOnScrollTopPosition(isAwaited ?? changer.isDue(facts), useChange(changer, facts));
}
