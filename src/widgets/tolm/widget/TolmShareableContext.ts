import { createContext, useContext } from 'react';
import type { ForbiddenServiceError } from '../useCheckForbiddenServices';
import type { DraftsMap } from './useDrafts';

/** The search state shared with the parts of the list. */
type TolmShareableData = {
  loading: boolean;
  suggestionsHaveBeenShown: boolean;
  forbiddenServiceError: ForbiddenServiceError | null;
  draftsMap: DraftsMap;
};

export const TolmShareableContext = createContext<TolmShareableData>({
  loading: false,
  suggestionsHaveBeenShown: false,
  forbiddenServiceError: null,
  draftsMap: new Map(),
});

export const useTolmShareableData = () => useContext(TolmShareableContext);
