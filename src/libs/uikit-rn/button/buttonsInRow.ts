import { createContext } from 'react';

/** Whether buttons stand side by side, and so share the width among them. */
export const ButtonsInRowContext = createContext(false);
