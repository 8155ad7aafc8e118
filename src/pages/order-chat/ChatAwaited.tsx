import { useIsFetching } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { NBSP } from '@core/russian';
import { Button, ButtonsGroup, Spinner, TOKENS, UnknownError } from '@libs/uikit-rn';

type ChatAwaitedProps = {
  /** Whether the chats have been requested. */
  isFetched: boolean;
  tryRecoverFromError: () => void;
};

/** Shown instead of the chat until we know who it is with. */
export const ChatAwaited = ({ isFetched, tryRecoverFromError }: ChatAwaitedProps) =>
  isFetched ? <ChatMissing tryRecoverFromError={tryRecoverFromError} /> : <ChatLoading />;

/** A component of its own, because it renders with every request that starts or ends. */
function ChatMissing({ tryRecoverFromError }: Pick<ChatAwaitedProps, 'tryRecoverFromError'>) {
  const isFetching = useIsFetching() > 0;
  return isFetching ? <ChatLoading /> : <ChatError tryRecoverFromError={tryRecoverFromError} />;
}

const ChatLoading = () => (
  <View style={styles.loading}>
    <Spinner width={32} height={32} color={TOKENS.colors.g450} />
  </View>
);

const ChatError = ({ tryRecoverFromError }: Pick<ChatAwaitedProps, 'tryRecoverFromError'>) => (
  <UnknownError
    image="brokenVase"
    title="У нас что-то сломалось"
    helpText={`Проверьте соединение с интернетом и${NBSP}попробуйте ещё раз`}
  >
    <ButtonsGroup flexDirection="column">
      <Button size="s" color="g500" onPress={tryRecoverFromError}>
        Попробовать ещё раз
      </Button>
    </ButtonsGroup>
  </UnknownError>
);

const styles = StyleSheet.create({ loading: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
