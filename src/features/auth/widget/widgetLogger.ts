import { createContext, useContext } from 'react';
import type { WidgetLogger } from './types';

const LoggerContext = createContext<WidgetLogger | undefined>(undefined);

export const LoggerProvider = LoggerContext.Provider;

export function useLogger(): WidgetLogger {
  const logger = useContext(LoggerContext);
  if (!logger) throw new Error('no Logger');
  return logger;
}
