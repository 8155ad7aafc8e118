import { createContext, type ReactNode, useContext } from 'react';
import { type StyleSheetDescriptor, type Theme, theme } from './theme';

const ThemeContext = createContext<Theme | null>(null);

export const ThemeProvider = ({ children }: { children?: ReactNode }) => (
  <ThemeContext value={theme}>{children}</ThemeContext>
);

export function useTheme(): Theme {
  const current = useContext(ThemeContext);
  if (!current) throw new Error('ThemeContext is not initialized');
  return current;
}

export const useStyleSheet = <Styles,>(sheet: StyleSheetDescriptor<Styles>): Styles =>
  sheet.resolve(useTheme());
