import { type ChatUser, useSendMessageMutation } from '../core';
import { useHandlers } from '../handlers/useHandlers';
import { MessageSender, type MessageSenderProps } from './MessageSender';

type ChatSenderProps = Omit<MessageSenderProps, 'onSubmit' | 'onPermissionError'> & {
  /** The customer. Until they are known, nothing can be sent, and the text stays in the field. */
  currentUser?: ChatUser;
};

/** The input for one chat. */
export function ChatSender({ currentUser, ...props }: ChatSenderProps) {
  const { permissionErrorHandler } = useHandlers();
  const { mutate } = useSendMessageMutation(props.chatProps);
  const { chatId } = props.chatProps;
  return (
    <MessageSender
      {...props}
      onSubmit={currentUser && ((written) => mutate({ ...written, chatId, author: currentUser }))}
      onPermissionError={permissionErrorHandler}
    />
  );
}
