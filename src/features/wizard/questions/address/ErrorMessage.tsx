import type { ComponentProps } from 'react';
import { AnnouncedTypography } from '@libs/uikit-rn';
import type { WizardError } from '../../model';

type Props = Omit<ComponentProps<typeof AnnouncedTypography>, 'children' | 'color'> & {
  errors: readonly WizardError[];
};

export const ErrorMessage = ({ errors, ...props }: Props) =>
  errors.length > 0 && (
    <AnnouncedTypography {...props} color="error500">
      {errors.map(({ message }) => message).join('\n')}
    </AnnouncedTypography>
  );
