import { type DependencyList, type EffectCallback, useLayoutEffect, useRef } from 'react';

/** Like `useLayoutEffect`, but doesn't run after the first render. */
export function useOnUpdateLayoutEffect(effect: EffectCallback, dependencies?: DependencyList): void {
  const isUpdate = useRef(false);
  useLayoutEffect(() => {
    if (isUpdate.current) return effect();
    isUpdate.current = true;
    return undefined;
    // oxlint-disable-next-line react/exhaustive-deps -- the caller's list
  }, dependencies);
}
