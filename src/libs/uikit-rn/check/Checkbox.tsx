import { CheckMark } from './CheckMark';
import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';

export type CheckboxProps = ChoiceRowProps & {
  /** Gets the new value. */
  onChange?: (checked: boolean) => void;
  /** A second line under the label. */
  subtitle?: string;
  /** A number behind the label: how many of these there are. */
  count?: number;
  invalid?: boolean;
  /** False where what belongs to the answer is highlighted below it. */
  tinted?: boolean;
  /** The mark alone says that the answer is chosen, so no text gets wider and breaks anew. */
  plain?: boolean;
  /** The mark's colour value, not the name of a token. */
  color?: string;
};

/** An answer that can be combined with others. */
export const Checkbox = ({ onChange, invalid, color, plain = false, ...row }: CheckboxProps) => (
  <ChoiceRow
    role="checkbox"
    {...row}
    withBackground={!plain}
    control={<CheckMark shape="square" checked={row.checked} invalid={invalid} color={color} />}
    onPress={() => onChange?.(!row.checked)}
  />
);
