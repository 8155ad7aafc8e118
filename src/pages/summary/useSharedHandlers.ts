import { usePersistCallback } from '@core/hooks';

type Options = { updateSummaryWithVars: () => unknown; updateTitleInCache: (title: string) => void };

/** The new title appears immediately, and the updated summary follows. */
export const useSharedHandlers = ({ updateSummaryWithVars, updateTitleInCache }: Options) => ({
  handleTitleEdited: usePersistCallback(({ newTitle }: { newTitle: string }) => {
    updateSummaryWithVars();
    updateTitleInCache(newTitle);
  }),
});
