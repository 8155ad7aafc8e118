import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon24DotsMenu, Icon24FiProfile, Icon24Trash } from '../icons';
import { TOKENS } from '../tokens';
import { ContextMenuModal } from './ContextMenuModal';
import { ActionWithBottomDivider, TouchableAction } from './TouchableAction';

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
          <View style={{ width: 260 }}>
            <TouchableAction
              leading={<Icon24FiProfile color={g100} />}
              style={styles.row}
              Wrapper={ActionWithBottomDivider}
              onPress={close}
            >
              Профиль
            </TouchableAction>
            <TouchableAction
              color="error300"
              leading={<Icon24Trash color={error300} />}
              style={styles.row}
              onPress={close}
            >
              Удалить чат
            </TouchableAction>
          </View>
        }
      >
        <Icon24DotsMenu />
      </ContextMenuModal>
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginHorizontal: 16 } });
