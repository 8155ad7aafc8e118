import { useDeferredTrue } from './useDeferredTrue';

/**
 * False until the component has been shown for a second. Before that, a tap may still be a second one, meant for what
 * was in the same place. Use it for anything that can't be undone.
 */
export const useTakesTaps = (isShown = true): boolean => useDeferredTrue(isShown, { ms: 1000 });
