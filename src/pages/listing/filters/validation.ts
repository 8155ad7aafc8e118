import { createContext, useContext } from 'react';

type Validation = {
  /** Highlights required places that are missing. */
  showErrors: boolean;
  hideErrors: () => void;
};

export const ListingWizardFiltersValidationContext = createContext<Validation>({
  showErrors: false,
  hideErrors() {},
});
export const useListingWizardFiltersValidation = () => useContext(ListingWizardFiltersValidationContext);
