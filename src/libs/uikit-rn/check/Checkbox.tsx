import { CheckMark } from './CheckMark';
import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';

export type CheckboxProps = ChoiceRowProps & {
  /** Gets the new value. */
  onChange?: (checked: boolean) => void;
  /** A second line under the label. */
  subtitle?: string;
  /** How many there are of what the label names. */
  count?: number;
  invalid?: boolean;
  /** Of the mark: a colour, not the name of one. */
  color?: string;
};

/** One of several answers that may be given together. */
export const Checkbox = ({ onChange, invalid, color, ...row }: CheckboxProps) => (
  <ChoiceRow
    role="checkbox"
    {...row}
    withGround
    control={<CheckMark shape="square" checked={row.checked} invalid={invalid} color={color} />}
    onPress={() => onChange?.(!row.checked)}
  />
);
