import { useState } from 'react';
import { type InputProps, InvisibleInput, useTheme } from '@libs/uikit-rn';
import { usePlaceholder } from './usePlaceholder';

/** The search field. It grows with a long text, and the return key starts the search. */
export function InputWrapper({ value = '', placeholder, size: _size, ...props }: InputProps) {
  const { spaces } = useTheme();
  const [example, setExample] = useState(' ');
  usePlaceholder({
    searchTerm: value,
    onPlaceholderChanged: setExample,
    disableAnimation: Boolean(placeholder),
  });
  return (
    <InvisibleInput
      {...props}
      multiline
      blurOnSubmit
      scrollEnabled={false}
      value={value}
      label="Название услуги"
      placeholder={placeholder || example || ' '}
      testID="tolm_input"
      style={{ paddingBottom: spaces[2] }}
    />
  );
}
