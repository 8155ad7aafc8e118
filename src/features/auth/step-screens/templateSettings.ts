import { createContext, useContext } from 'react';
import { useRequired } from '@core/requiredContext';
import type { TemplateSettings } from '../widget/types';

export const SettingsContext = createContext<TemplateSettings | undefined>(undefined);
export const PhoneContext = createContext<[string, (typed: string) => void] | undefined>(undefined);

export const useTemplateProps = (): TemplateSettings => useContext(SettingsContext) ?? {};

/**
 * The typed phone number. It is kept after its step, so that a customer who returns to correct a digit doesn't have
 * to type it all again.
 */
export const usePhoneNumber = () => useRequired(PhoneContext, 'no SettingsProvider');
