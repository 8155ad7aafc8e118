import { createContext, useContext } from 'react';
import type { TemplateSettings } from '../widget/types';

export const SettingsContext = createContext<TemplateSettings | undefined>(undefined);
export const PhoneContext = createContext<[string, (typed: string) => void] | undefined>(undefined);

export const useTemplateProps = (): TemplateSettings => useContext(SettingsContext) ?? {};

/** The typed phone number. It outlives the phone entry: who comes back to mend a digit finds the others. */
export function usePhoneNumber() {
  const phone = useContext(PhoneContext);
  if (!phone) throw new Error('no SettingsProvider');
  return phone;
}
