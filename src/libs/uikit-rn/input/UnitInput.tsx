import { Input } from './Input';
import type { InputProps } from './inputProps';

export type UnitInputProps = InputProps & {
  /** The line below the field. */
  description?: InputProps['help'];
};

/** A field for a number, followed by its `unit`. */
export const UnitInput = ({ description, ...props }: UnitInputProps) => (
  <Input keyboardType="numeric" help={description} {...props} />
);
