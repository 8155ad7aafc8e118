import { type ReactNode, useState } from 'react';
import type { TemplateSettings } from '../widget/types';
import { PhoneContext, SettingsContext } from './templateSettings';

type Props = { value?: TemplateSettings; children: ReactNode };

/** What the screen around the sign-in gives to its steps, and what outlives them. */
export const SettingsProvider = ({ value, children }: Props) => (
  <SettingsContext value={value}>
    <PhoneContext value={useState(value?.defaultPhone ?? '')}>{children}</PhoneContext>
  </SettingsContext>
);
