import { ChatOptionsProvider } from '../options/useOptions';
import { MenuList } from './MenuList';

const nothing = () => {};

export const Rows = () => (
  <ChatOptionsProvider>
    <MenuList
      actions={[
        { id: 'COPY', text: 'Копировать текст', isDestructive: false, onPress: nothing },
        { id: 'REPLY', text: 'Ответить', isDestructive: false, onPress: nothing },
        { id: 'DELETE', text: 'Удалить', isDestructive: true, onPress: nothing },
      ]}
      onPressed={nothing}
    />
  </ChatOptionsProvider>
);
