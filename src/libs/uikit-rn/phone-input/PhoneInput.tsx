import { useMount } from '@core/hooks';
import { Flag } from '../flags';
import { Input } from '../input/Input';
import type { InputProps } from '../input/inputProps';
import { createStyleSheet, useStyleSheet } from '../theme';
import { correctPhone, getCountryByPhone, isCompletePhone, phoneMask } from './countries';

type PhoneInputProps = InputProps & {
  /** The country to assume until the digits identify one. */
  defaultCountryCode?: string;
  /** Called initially and after every change. `isComplete` means that no digits are missing. */
  onMaskEndHandler?: (isComplete: boolean, text: string) => void;
};

/** A field for a phone number. The digits determine the country, and with it the flag and the mask. */
export function PhoneInput({
  value = '',
  defaultCountryCode = 'ru',
  onChangeText,
  onMaskEndHandler,
  onFocus,
  ...props
}: PhoneInputProps) {
  const styles = useStyleSheet(sheet);
  const country = getCountryByPhone(value, defaultCountryCode);

  const reportCompleteness = (text: string) =>
    onMaskEndHandler?.(isCompletePhone(text, defaultCountryCode), text);
  const change = (...[text, rawValue]: [text: string, rawValue?: string]) => {
    // A pasted number may belong to a different country than the previous value.
    const { phoneCode } = getCountryByPhone(text, defaultCountryCode);
    if (rawValue === undefined) onChangeText?.(text);
    else onChangeText?.(text, rawValue.length > 9 ? correctPhone(rawValue, phoneCode) : rawValue);
    reportCompleteness(text);
  };
  useMount(() => reportCompleteness(value));

  return (
    <Input
      aria-label={props.label ?? 'Номер телефона'}
      leading={<Flag country={country.countryCode} />}
      mask={phoneMask(defaultCountryCode)}
      placeholder={country.placeholder}
      dataDetectorTypes="phoneNumber"
      keyboardType="number-pad"
      textContentType="telephoneNumber"
      autoComplete="tel"
      inputStyle={styles.number}
      {...props}
      value={value}
      onChangeText={change}
      onFocus={(event) => {
        if (!value) change(country.phoneCode);
        onFocus?.(event);
      }}
    />
  );
}

const sheet = createStyleSheet(({ theme: { fonts } }) => ({
  number: {
    fontSize: fonts.HeadingS.fontSize,
    letterSpacing: fonts.HeadingS.letterSpacing,
    fontVariant: ['tabular-nums'],
    paddingTop: 0,
    paddingBottom: 0,
  },
}));
