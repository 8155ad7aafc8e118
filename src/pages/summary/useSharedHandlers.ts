import { usePersistCallback } from '@core/hooks';

type Options = { updateSummaryWithVars: () => unknown; updateTitleInCache: (title: string) => void };

/** The new title shows at once, and the summary that goes with it follows. */
export const useSharedHandlers = ({ updateSummaryWithVars, updateTitleInCache }: Options) => ({
  handleTitleEdited: usePersistCallback(({ newTitle }: { newTitle: string }) => {
    updateSummaryWithVars();
    updateTitleInCache(newTitle);
  }),
});
