import { useState } from 'react';
import { View } from 'react-native';
import { Icon16MessageCircle, Icon16Star, Icon16TalkUp, Icon16Warning } from '../icons';
import { TOKENS } from '../tokens';
import { Badge } from './Badge';
import { Chip, type ChipProps } from './Chip';
import { ChipMode } from './colors';
import { InputChip } from './InputChip';

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 } as const;

function Selectable(props: ChipProps) {
  const [isSelected, setSelected] = useState(props.isSelected);
  return <Chip {...props} isSelected={isSelected} onChange={setSelected} />;
}

export const Modes = () =>
  Object.values(ChipMode).map((mode) => (
    <View key={mode} style={row}>
      <Selectable chipMode={mode} isSelected>
        Сегодня
      </Selectable>
      <Selectable chipMode={mode}>Завтра</Selectable>
      <Selectable chipMode={mode} disabledMode="Opacity">
        20:00
      </Selectable>
    </View>
  ));

export const Badges = () => (
  <View style={row}>
    <Badge size="s" semibold leading={<Icon16Star />}>
      4,9
    </Badge>
    <Badge size="s" semibold leading={<Icon16MessageCircle />}>
      128
    </Badge>
    <Badge size="s" semibold leading={<Icon16Warning color={TOKENS.colors.warning500} />}>
      Заблокирован
    </Badge>
    <Badge size="s" semibold backgroundColor="warning100" color="g500" leading={<Icon16TalkUp />}>
      Отличный мастер
    </Badge>
  </View>
);

export const InputChips = () => (
  <View style={row}>
    <InputChip text="Плитка" onClose={() => {}} />
    <InputChip text="Окна" disabled onClose={() => {}} />
  </View>
);
