import { createContext } from 'react';

/** Whether the buttons are side by side and share the width. */
export const ButtonsInRowContext = createContext(false);
