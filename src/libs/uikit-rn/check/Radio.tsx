import type { CheckboxProps } from './Checkbox';
import { CheckMark } from './CheckMark';
import { ChoiceRow } from './ChoiceRow';

type RadioProps = Omit<CheckboxProps, 'count' | 'disabled' | 'plain'>;

/** An option that excludes the others. */
export const Radio = ({ onChange, invalid, color, ...row }: RadioProps) => (
  <ChoiceRow
    role="radio"
    {...row}
    withBackground
    control={<CheckMark shape="circle" checked={row.checked} invalid={invalid} color={color} />}
    onPress={() => onChange?.(true)}
  />
);
