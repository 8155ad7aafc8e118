import { registerEvent } from '@core/analytics';

type FormShown = { from_section: string; page_number: number };
type Sent = { answer_string_values: string[]; answer_text: string; from_section: string };

export const trackFeedbackFormShown = (data: FormShown) => registerEvent('feedback_form_shown', data);

/** This event is the feedback itself: there is no other request. */
export const trackFeedbackSent = (data: Sent) => registerEvent('feedback_sent', data);
