import { usePersistCallback } from '@core/hooks';
import { useTellMainScreen } from './useTellMainScreen';

type Options = { updateSummaryWithVars: () => unknown; updateTitleInCache: (title: string) => void };

export function useSharedHandlers({ updateSummaryWithVars, updateTitleInCache }: Options) {
  const tellMainScreen = useTellMainScreen();
  return {
    /** The new title appears immediately, and the updated summary follows. */
    handleTitleEdited: usePersistCallback(({ newTitle }: { newTitle: string }) => {
      updateSummaryWithVars();
      updateTitleInCache(newTitle);
      tellMainScreen();
    }),
  };
}
