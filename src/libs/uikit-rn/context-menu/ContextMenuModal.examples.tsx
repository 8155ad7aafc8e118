import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { Icon24DotsMenu, Icon24FiProfile, Icon24Trash } from '../icons';
import { TextRow } from '../text/TextRow';
import { TOKENS } from '../tokens';
import { ContextMenuModal } from './ContextMenuModal';

const { g100, error300 } = TOKENS.colors;

export function Menu() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <View style={{ alignItems: 'flex-end' }}>
      <ContextMenuModal
        hitRadius={16}
        isOpenExternal={isOpen}
        onOpenPress={setIsOpen}
        options={
          <View style={{ width: 260, padding: 20, gap: 24 }}>
            <Pressable role="menuitem" onPress={close}>
              <TextRow color="g100" trailing={<Icon24FiProfile color={g100} />}>
                Профиль
              </TextRow>
            </Pressable>
            <Pressable role="menuitem" onPress={close}>
              <TextRow color="error300" trailing={<Icon24Trash color={error300} />}>
                Удалить чат
              </TextRow>
            </Pressable>
          </View>
        }
      >
        <Icon24DotsMenu />
      </ContextMenuModal>
    </View>
  );
}
