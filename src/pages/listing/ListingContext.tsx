import type { ReactNode } from 'react';
import { createContextStore } from '@core/contextStore';
import { makeRandomId } from '@platform/random-id';

type ListingContextValue = {
  /** Identifies the analytics events that belong to the same load of a listing. */
  searchSessionId: string;
  /** Creates and returns a new ID. */
  updateSearchSessionId: () => string;
};

const context = createContextStore<ListingContextValue>('ListingContext', 'Empty ListingContext');

export const ListingContextProvider = ({ children }: { children: ReactNode }) => (
  <context.Provider
    initial={(change) => ({
      searchSessionId: makeRandomId(),
      updateSearchSessionId() {
        const searchSessionId = makeRandomId();
        change((value) => ({ ...value, searchSessionId }));
        return searchSessionId;
      },
    })}
  >
    {children}
  </context.Provider>
);

/** Returns the whole value or a part of it. */
export const useListingContext = context.usePart;
