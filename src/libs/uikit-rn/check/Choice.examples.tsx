import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { Checkbox, type CheckboxProps } from './Checkbox';
import { Radio } from './Radio';
import { Switcher } from './Switcher';

function Working({ of: Control, ...props }: CheckboxProps & { of: ComponentType<CheckboxProps> }) {
  const [checked, setChecked] = useState(props.checked);
  return (
    <Control
      fullWidth
      labelPosition="start"
      labelStyle={{ padding: 16 }}
      {...props}
      checked={checked}
      onChange={setChecked}
    />
  );
}

const each = (Control: ComponentType<CheckboxProps>) => (
  <View>
    <Working of={Control} checked label="Сантехника" />
    <Working of={Control} label="Электрика" />
    <Working of={Control} invalid label="Плитка" subtitle="Выберите ответ" />
    <Working of={Control} disabled label="Окна" />
  </View>
);

export const Checkboxes = () => each(Checkbox);
export const Radios = () => each(Radio);
export const Switchers = () => each(Switcher);

export const Bare = () => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
    {[Radio, Checkbox, Switcher].map((Control) =>
      [true, false].map((checked) => (
        <Control key={`${Control.name} ${checked}`} aria-label="Сантехника" checked={checked} />
      )),
    )}
  </View>
);
