import { CheckMark } from './CheckMark';
import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';

export type CheckboxProps = ChoiceRowProps & {
  /** Called with the new value. */
  onChange?: (checked: boolean) => void;
  /** Shown on a second line below the label. */
  subtitle?: string;
  /** How many of these there are, shown after the label. */
  count?: number;
  invalid?: boolean;
  /** Set to false if related content is highlighted below it. */
  tinted?: boolean;
  /** Only changes the mark when checked, so that the text doesn't get wider and wrap differently. */
  plain?: boolean;
  /** The mark's colour value, not the name of a token. */
  color?: string;
};

/** An option that can be combined with others. */
export const Checkbox = ({ onChange, invalid, color, plain = false, ...row }: CheckboxProps) => (
  <ChoiceRow
    role="checkbox"
    {...row}
    withBackground={!plain}
    control={<CheckMark shape="square" checked={row.checked} invalid={invalid} color={color} />}
    onPress={() => onChange?.(!row.checked)}
  />
);
