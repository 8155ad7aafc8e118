import { createContext, useContext } from 'react';

type Validation = {
  /** Places that are asked for and missing show it. */
  showErrors: boolean;
  hideErrors: () => void;
};

export const ListingWizardFiltersValidationContext = createContext<Validation>({
  showErrors: false,
  hideErrors() {},
});
export const useListingWizardFiltersValidation = () => useContext(ListingWizardFiltersValidationContext);
