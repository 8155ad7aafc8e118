import { ERRORS_CHECK_TYPES, type WizardError } from '../../model';

/** The part of the typed text that is saved: for a number, only the number in its shortest form. */
export function formatFreeEntry(text: string, type = 'text'): string {
  if (type !== 'number') return text;
  const number = Number.parseFloat(text.replace(',', '.'));
  return Number.isFinite(number) ? String(number) : '';
}

/** How many characters before the limit to start showing the remaining number. */
const WARN_BEFORE_LIMIT = 20;

type Help = { type: 'error' | 'warning' | 'default'; invalid: boolean; description?: string };

/** The line below the field of a custom answer. */
export function describeFreeEntry({
  errors,
  maxTextLength,
  defaultDescription,
  inputValue: { length },
}: {
  errors: readonly WizardError[];
  maxTextLength?: number | null;
  defaultDescription?: string;
  inputValue: string;
}): Help {
  const required = errors.find(
    ({ type, message }) => type === ERRORS_CHECK_TYPES.REQUIRED_FREE_INPUT && message,
  );
  if (required) return { type: 'error', invalid: true, description: required.message };
  const count = `${length}/${maxTextLength}`;
  if (maxTextLength && length > maxTextLength)
    return {
      type: 'error',
      invalid: true,
      description: `${count}. Сократите текст, детали можно будет обсудить со специалистами`,
    };
  if (maxTextLength && length > maxTextLength - WARN_BEFORE_LIMIT)
    return { type: 'warning', invalid: false, description: count };
  return { type: 'default', invalid: false, description: defaultDescription };
}
