import { useState } from 'react';
import type { Validator } from './validators';

/** Checks a field's text whenever `validate` is called, and remembers the error. */
export function useValidator(validator: Validator, options?: Parameters<Validator>[1]) {
  const [error, setError] = useState<{ name: string; message: string }>();
  function validate(text: string): boolean {
    const problem = validator(text, options);
    setError(problem && { name: problem.code, message: problem.message });
    return !problem;
  }
  return { error, validate };
}
