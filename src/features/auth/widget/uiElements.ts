import { createContext } from 'react';
import { useRequired } from '@core/requiredContext';
import type { UiElements } from './types';

const UiElementsContext = createContext<UiElements | undefined>(undefined);

export const UiElementsProvider = UiElementsContext.Provider;

const whenMissing: Partial<Record<keyof UiElements, string>> = {
  WidgetWrapper: 'no WidgetWrapper ui element',
  StrategySelector: 'no StrategySelector ui element',
  Fatal: 'no fatal ui element',
  Finish: 'no finish ui element',
  PhoneStep: 'no phone step ui element',
  RegistrationStep: 'no RegistrationStep ui element',
  PinStep: 'no PinStep ui element',
  MobileIdStep: 'no MobileIdStep ui element',
  OAuthStep: 'no OAuthStep ui element',
};

/** The app's own components. Throws if the requested one is missing. */
export function useUiElements<Slot extends keyof UiElements = never>(
  needed?: Slot,
): UiElements & { [Name in Slot]-?: NonNullable<UiElements[Name]> } {
  const uiElements = useRequired(UiElementsContext, 'no ui elements context');
  if (needed && !uiElements[needed]) throw new Error(whenMissing[needed]);
  return uiElements as ReturnType<typeof useUiElements<Slot>>;
}
