import { type ReactNode, useState } from 'react';
import type { TemplateSettings } from '../widget/types';
import { PhoneContext, SettingsContext } from './templateSettings';

type Props = { value?: TemplateSettings; children: ReactNode };

/** Settings from the surrounding screen, and values that outlive a single step. */
export const SettingsProvider = ({ value, children }: Props) => (
  <SettingsContext value={value}>
    <PhoneContext value={useState(value?.defaultPhone ?? '')}>{children}</PhoneContext>
  </SettingsContext>
);
