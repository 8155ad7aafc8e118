import { View } from 'react-native';
import type { ChatAction } from './allowedActions';
import { ChatActionButtons, ChatActionsSkeleton } from './ChatActionButtons';

const anAction = (_id: string, name: string): ChatAction => ({
  _id,
  name,
  nameShort: name,
  chatId: '8121001',
  url: null,
  wizard: null,
});

const withSpecialist = [
  anAction('msngr_cl_p_nazn', 'Выбрать специалиста'),
  anAction('msngr_cl_obmenkontlg', 'Обменяться контактами'),
];
const withSupport = [anAction('intercom-mark-ok', 'Да, помогли'), anAction('intercom-mark-bad', 'Нет')];

const nothing = () => {};

export const Strips = () => (
  <View style={{ gap: 24 }}>
    <ChatActionButtons actions={withSpecialist} onPress={nothing} />
    <ChatActionButtons isBusy actions={withSpecialist} onPress={nothing} />
    <ChatActionButtons isDisabled actions={withSpecialist} onPress={nothing} />
    <ChatActionButtons actions={withSupport} onPress={nothing} />
    <ChatActionButtons actions={[]} onPress={nothing} />
    <ChatActionsSkeleton />
  </View>
);
