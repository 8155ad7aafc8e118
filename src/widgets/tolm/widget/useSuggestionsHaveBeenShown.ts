import { useState } from 'react';

type Reasons = { searchTerm: string; hasChosenSpec?: boolean; suggestionsHaveBeenLoadedAtStart: boolean };

/** Once suggestions have been shown they stay, even if the field is empty again. */
export function useSuggestionsHaveBeenShown({
  searchTerm,
  hasChosenSpec = false,
  suggestionsHaveBeenLoadedAtStart,
}: Reasons): boolean {
  const hasReason = searchTerm !== '' || hasChosenSpec || suggestionsHaveBeenLoadedAtStart;
  const [haveBeenShown, setHaveBeenShown] = useState(hasReason);
  if (hasReason && !haveBeenShown) setHaveBeenShown(true);
  return haveBeenShown || hasReason;
}
