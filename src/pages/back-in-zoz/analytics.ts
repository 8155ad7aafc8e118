import { registerEvent } from '@core/analytics';

type Shown = { from_section: string };
type Clicked = Shown & { cancel_reasons: string[]; cancel_reason_text?: string };

export const trackLegacyReasonShown = (payload: Shown) =>
  registerEvent('return_to_legacy_reason_shown', payload);

export const trackLegacyClicked = (payload: Clicked) => registerEvent('return_to_legacy_clicked', payload);
