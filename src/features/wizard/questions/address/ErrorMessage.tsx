import type { ComponentProps } from 'react';
import { DeprecatedTypography } from '@libs/uikit-rn';
import type { WizardError } from '../../model';

type Props = Omit<ComponentProps<typeof DeprecatedTypography>, 'children' | 'color'> & {
  errors: readonly WizardError[];
};

export const ErrorMessage = ({ errors, ...props }: Props) =>
  errors.length > 0 && (
    <DeprecatedTypography aria-live="polite" {...props} color="error500">
      {errors.map(({ message }) => message).join('\n')}
    </DeprecatedTypography>
  );
