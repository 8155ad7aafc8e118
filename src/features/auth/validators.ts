// Validates the name, phone number and email address that a customer enters.
import { isCompletePhone } from '@libs/uikit-rn/phone-input/countries';

type Problem = { code: string; message: string };
/** Returns undefined if the text is valid. An empty text is valid unless required. */
export type Validator = (text: string, options?: { required?: boolean }) => Problem | undefined;

type Rule = { isValid: (text: string) => boolean; empty: Problem; wrong: Problem };

const validator =
  ({ isValid, empty, wrong }: Rule): Validator =>
  (text, { required = false } = {}) => {
    const trimmed = text.trim();
    if (!trimmed) return required ? empty : undefined;
    return isValid(trimmed) ? undefined : wrong;
  };

export const phoneValidator = validator({
  isValid: (phone) => isCompletePhone(phone),
  empty: { code: 'EMPTY_PHONE', message: 'Введите номер телефона' },
  wrong: { code: 'BAD_PHONE', message: 'Проверьте номер телефона' },
});

const hasLetter = (text: string) => text.toLowerCase() !== text.toUpperCase();

export const nameValidator = validator({
  isValid: (name) => hasLetter(name) && !/[\d@<>]/.test(name),
  empty: { code: 'EMPTY_NAME', message: 'Введите имя' },
  wrong: { code: 'BAD_NAME', message: 'Проверьте имя: в нём должны быть только буквы' },
});

export const emailValidator = validator({
  isValid: (email) => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(email),
  empty: { code: 'EMPTY_EMAIL', message: 'Введите адрес почты' },
  wrong: { code: 'BAD_EMAIL', message: 'Проверьте адрес почты' },
});
