import { createStore, Provider } from 'jotai';
import { useState } from 'react';
import { View } from 'react-native';
import {
  OrderDataContextWrapper,
  useContextAtomValue,
  useContextMapAtomValueNullable,
} from '@entities/order-store';
import { SCREENS, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, Loader, UnknownError, useStyleSheet } from '@libs/uikit-rn';
import { ReplyRow } from './ReplyRow';

const { CHAT, DETAIL_NO_SHARED_ELEMENT } = SCREENS.ORDER;

/** A reply, and what can be done about it. It stands in for the chat, which is still to come. */
export function ReplyScreen() {
  const { key, params } = useVeltoRoute<typeof CHAT>();
  const [store] = useState(createStore);
  const styles = useStyleSheet(sheet);
  return (
    <Provider store={store}>
      <OrderDataContextWrapper routeName={DETAIL_NO_SHARED_ELEMENT} routeKey={key} routeParams={params}>
        <View style={styles.screen}>
          <Reply chatId={params.chatId} />
        </View>
      </OrderDataContextWrapper>
    </Provider>
  );
}

function Reply({ chatId }: { chatId: string }) {
  const areRepliesFetched = useContextAtomValue(({ repliesTotal }) => repliesTotal.isFetched);
  const chat = useContextMapAtomValueNullable(({ chats }) => chats.profile, chatId, [areRepliesFetched]);
  if (chat) return <ReplyRow profileId={chat.profileId} />;
  return areRepliesFetched ? <UnknownError /> : <Loader />;
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: { flex: 1, paddingTop: spaces[6], paddingHorizontal: 24, backgroundColor: colors.g100 },
}));
