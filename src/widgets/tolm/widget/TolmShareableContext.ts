import { createContext, useContext } from 'react';
import type { ForbiddenServiceError } from '../useCheckForbiddenServices';
import type { DraftsMap } from './useDrafts';

/** What the parts of the list know of the whole. */
type TolmShareableData = {
  loading: boolean;
  suggestionsHaveBeenShown: boolean;
  forbiddenServiceError: ForbiddenServiceError | null;
  draftsMap: DraftsMap;
  /** Given when the last search has failed. */
  retry: (() => void) | undefined;
};

export const TolmShareableContext = createContext<TolmShareableData>({
  loading: false,
  suggestionsHaveBeenShown: false,
  forbiddenServiceError: null,
  draftsMap: new Map(),
  retry: undefined,
});

export const useTolmShareableData = () => useContext(TolmShareableContext);
