import type { CheckboxProps } from './Checkbox';
import { CheckMark } from './CheckMark';
import { ChoiceRow } from './ChoiceRow';

type RadioProps = Omit<CheckboxProps, 'count' | 'disabled'>;

/** One of several answers that shut each other out. */
export const Radio = ({ onChange, invalid, color, ...row }: RadioProps) => (
  <ChoiceRow
    role="radio"
    {...row}
    withGround
    control={<CheckMark shape="circle" checked={row.checked} invalid={invalid} color={color} />}
    onPress={() => onChange?.(true)}
  />
);
