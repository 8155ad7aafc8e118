import { Input } from './Input';
import type { InputProps } from './inputProps';

export type UnitInputProps = InputProps & {
  /** The line under the field. */
  description?: InputProps['help'];
};

/** For a number, with its `unit` behind it. */
export const UnitInput = ({ description, ...props }: UnitInputProps) => (
  <Input keyboardType="numeric" help={description} {...props} />
);
