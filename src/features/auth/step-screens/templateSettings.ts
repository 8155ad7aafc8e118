import { createContext, useContext } from 'react';
import type { TemplateSettings } from '../widget/types';

const SettingsContext = createContext<TemplateSettings | undefined>(undefined);

/** What the screen around the sign-in gives to the steps. */
export const SettingsProvider = SettingsContext.Provider;

export const useTemplateProps = (): TemplateSettings => useContext(SettingsContext) ?? {};
