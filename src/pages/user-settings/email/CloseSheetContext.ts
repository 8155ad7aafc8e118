import { createContext } from 'react';

/** Closes the whole sheet, whichever of its pages is visible. */
export const CloseSheetContext = createContext<() => void>(() => {});
