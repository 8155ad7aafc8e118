import type { ComponentProps } from 'react';
import { Input } from '@libs/uikit-rn';
import { ShakeError } from '../ShakeError';

export const ShakableInput = (props: ComponentProps<typeof Input>) => (
  <ShakeError isError={Boolean(props.invalid)} clearErrors={!props.help}>
    <Input {...props} />
  </ShakeError>
);
