import { useState } from 'react';
import { Checkbox as KitCheckbox } from '@libs/uikit-rn';

/** The padding around the label. */
export const CHECKBOX_PADDING = 12;

type CheckboxProps = {
  label: string | null;
  checked: boolean;
  /** Changes are being saved. Until they arrive, the checkbox shows what was pressed. */
  isLoading: boolean;
  onChange: (checked: boolean) => void;
};

export function Checkbox({ label, checked, isLoading, onChange }: CheckboxProps) {
  const [pressed, setPressed] = useState<boolean>();
  if (!isLoading && pressed !== undefined) setPressed(undefined);
  return (
    <KitCheckbox
      fullWidth
      tinted={false}
      labelPosition="start"
      label={label ?? ''}
      labelStyle={{ padding: CHECKBOX_PADDING }}
      checked={pressed ?? checked}
      onChange={(isChecked) => {
        setPressed(isChecked);
        onChange(isChecked);
      }}
    />
  );
}
