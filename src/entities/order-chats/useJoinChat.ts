import { useJoinProfileToMsngrMutation } from '@entities/profile';
import { showFailure } from '@libs/uikit-rn';

/** Creates the chat with a specialist about an order, and passes on its ID. */
export function useJoinChat(
  { profileId, orderId }: { profileId: string; orderId: string },
  onJoined: (chatId: string) => void,
) {
  const { mutate, isPending } = useJoinProfileToMsngrMutation();
  const join = () =>
    mutate(
      { profileId, orderId, profileJoinMode: 'CHAT_ONLY' },
      {
        onSuccess({ joinProfileToMsngr }) {
          const chatId = joinProfileToMsngr?.chat?._id;
          if (chatId) onJoined(chatId);
        },
        onError: () => showFailure('Что-то пошло не так'),
      },
    );
  return { join, isJoining: isPending };
}
