export { createStyleSheet, type Theme } from './theme';
export { ThemeProvider, useStyleSheet, useTheme } from './ThemeProvider';
