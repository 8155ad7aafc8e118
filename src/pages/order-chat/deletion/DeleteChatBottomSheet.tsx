import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { logger } from '@core/logger';
import { isUselessError } from '@core/network';
import { useScreenRemoval, useVeltoNavigation } from '@libs/navigation';
import {
  Button,
  ButtonsGroup,
  ContentSheet,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Divider,
  Loader,
  showFailure,
  useBottomPadding,
  useStyleSheet,
} from '@libs/uikit-rn';
import { type ChatAnalyticsPayloadRef, trackPrepChatActionClicked } from '@widgets/chat';
import { useDeleteAction } from './useDeleteAction';
import { useOrderChatAdditionalAction } from './useOrderChatAdditionalAction';

type DeleteChatBottomSheetProps = {
  orderId: string;
  chatId: string;
  analyticsPayload: ChatAnalyticsPayloadRef;
};

/** Asks whether to delete the chat, with the server's text. Once the chat is deleted, its screen closes too. */
export const DeleteChatBottomSheet = ({
  isOpen = false,
  ...chat
}: DeleteChatBottomSheetProps & { isOpen?: boolean }) => isOpen && <OpenSheet {...chat} />;

function OpenSheet({ orderId, chatId, analyticsPayload }: DeleteChatBottomSheetProps) {
  const styles = useStyleSheet(sheet);
  const paddingBottom = useBottomPadding();
  const navigation = useVeltoNavigation();
  // The customer may have left the chat before it is deleted.
  const removeScreen = useScreenRemoval();
  const modal = useRef<ComponentRef<typeof ContentSheet>>(null);
  const action = useDeleteAction({ orderId, chatId });
  const { mutate, isPending } = useOrderChatAdditionalAction({
    onSuccess: removeScreen,
    onError(error, variables) {
      showFailure('Не удалось удалить чат, попробуйте ещё раз');
      if (isUselessError(error)) return;
      const velto = { order: { id: variables.relValue } };
      logger.error({ error, msgData: { variables }, velto }, 'Error delete chat');
    },
  });
  if (!action) return null;

  const { _id: actionId, type: actionType, confirm } = action;
  const close = () => modal.current?.close();
  function confirmDeletion() {
    const payload = analyticsPayload.current;
    if (payload?.type === 'prepChat')
      trackPrepChatActionClicked({ ...payload, actionId: 'delete_chat', fromSection: 'prep_chat_menu' });
    close();
    mutate({ chatId, actionId, actionType: actionType ?? '', relType: 'ORDER', relValue: orderId });
  }
  return (
    <>
      <ContentSheet
        ref={modal}
        contentStyle={[styles.content, { paddingBottom }]}
        onClosed={() => navigation.setParams({ isOpenDeleteBottomSheet: false })}
      >
        <DeprecatedHeading size="m">{confirm?.title}</DeprecatedHeading>
        <DeprecatedTypography size="l">{confirm?.text}</DeprecatedTypography>
        <Divider />
        <ButtonsGroup flexDirection="column">
          {confirm?.buttons?.map((button, index) => (
            <Button
              key={button?._id ?? index}
              color={button?.isPrimary ? 'veltoBrand' : 'g200'}
              onPress={button?.isPrimary ? confirmDeletion : close}
            >
              {button?.label}
            </Button>
          ))}
        </ButtonsGroup>
      </ContentSheet>
      {isPending && (
        <View style={styles.veil}>
          <View style={styles.square}>
            <Loader color="g100" />
          </View>
        </View>
      )}
    </>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  content: { gap: spaces[6], paddingHorizontal: spaces[6] },
  veil: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  square: { padding: spaces[6], borderRadius: radii.m, backgroundColor: colors.g500 },
}));
