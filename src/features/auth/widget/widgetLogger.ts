import { createContext } from 'react';
import { useRequired } from '@core/requiredContext';
import type { WidgetLogger } from './types';

const LoggerContext = createContext<WidgetLogger | undefined>(undefined);

export const LoggerProvider = LoggerContext.Provider;

export const useLogger = () => useRequired(LoggerContext, 'no Logger');
