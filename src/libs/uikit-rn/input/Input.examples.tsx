import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../button/Button';
import { Icon24Calendar, Icon24ChevronDown, Icon24Search, Icon24Send } from '../icons';
import { TOKENS } from '../tokens';
import { DoubleInput } from './DoubleInput';
import { Input } from './Input';
import { InputGroup } from './InputGroup';
import type { InputProps } from './inputProps';
import { InputRow } from './InputRow';
import { InputWithCheck } from './InputWithCheck';
import { InvisibleInput } from './InvisibleInput';
import { UnitInput } from './UnitInput';

const { g100, g400 } = TOKENS.colors;

function Typed({ start = '', ...props }: InputProps & { start?: string }) {
  const [text, setText] = useState(start);
  return <Input {...props} value={text} onChangeText={setText} />;
}

export const WithCaption = () => (
  <InputGroup>
    <Typed label="Имя" showClearIcon />
    <Typed label="Имя" start="Анна" showClearIcon />
    <Input fake label="Дата" value="14 мая" trailing={<Icon24Calendar color={g400} />} onPress={() => {}} />
    <Typed label="Телефон" start="+7 901 234" invalid help="Введите номер полностью" />
    <Typed label="Город" start="Москва" disabled />
  </InputGroup>
);

export const WithoutCaption = () => (
  <InputGroup>
    <Typed placeholder="Имя" />
    <Typed placeholder="Город" showClearIcon trailing={<Icon24Search color={g400} />} />
    <Input fake placeholder="Специалист или услуга" trailing={<Icon24Search color={g400} />} />
    <Input fake fakeDisabled leading={<Icon24Calendar color={g400} />} value="14 мая" />
  </InputGroup>
);

export const Growing = () => (
  <InputGroup>
    <Typed multiline scrollEnabled={false} numberOfLines={3} placeholder="Расскажите подробнее" />
    <Typed multiline scrollEnabled={false} label="Комментарий" start={'Раз\nДва'} />
    <Typed size="small" multiline maxNumberOfLines={5} placeholder="Сообщение" />
    <Typed
      size="small"
      multiline
      maxNumberOfLines={3}
      placeholder="Сообщение"
      start={'Раз\nДва\nТри\nЧетыре'}
      trailing={
        <Button size="s" iconOnly color="g500" aria-label="Отправить">
          <Icon24Send color={g100} />
        </Button>
      }
    />
    <Input fake multiline leading={<Icon24Search />} label="Адрес" value={'Москва,\nТверская улица, 1'} />
  </InputGroup>
);

export const Units = () => (
  <InputGroup>
    <UnitInput label="Сколько стоила услуга" unit="₽" defaultValue="1500" />
    <UnitInput placeholder="0" unit="м²" unitAlwaysShow unitOverrideValueText="0" />
    <DoubleInput
      first={<DoubleInput.Input placeholder="От" unit="₽" />}
      second={<DoubleInput.Input placeholder="До" unit="₽" />}
    />
    <DoubleInput
      invalid
      description="Укажите количество"
      first={<DoubleInput.Input placeholder="Сколько" />}
      second={
        <DoubleInput.InputWithoutFeedback value="часов" trailing={<Icon24ChevronDown color={g400} />} />
      }
    />
    <InputRow>
      <Typed placeholder="Дом" />
      <Typed placeholder="Квартира" />
    </InputRow>
  </InputGroup>
);

export function OwnAnswer() {
  const [checked, setChecked] = useState(true);
  return (
    <View style={{ gap: 8 }}>
      <InputWithCheck
        checked={checked}
        onCheckChanged={setChecked}
        placeholder="Свой вариант"
        labelPosition="start"
        fullWidth
      />
      <InputWithCheck
        radio
        placeholder="Другая причина"
        labelPosition="start"
        checkboxInvalid
        help="Опишите"
        invalid
      />
    </View>
  );
}

export function Invisible() {
  const [text, setText] = useState('Починить кран');
  return (
    <InvisibleInput
      multiline
      showClearIcon
      value={text}
      onChangeText={setText}
      placeholder="Название услуги"
    />
  );
}
