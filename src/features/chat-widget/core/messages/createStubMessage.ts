import { type ChatUser, getMessageImageKey, type MessageImage, type WidgetMessage } from '../api/records';

type StubFields = Pick<WidgetMessage, '$state'> & {
  author: ChatUser;
  $key?: string;
  $type?: WidgetMessage['$type'];
  text?: string;
  dateCreated?: string;
};

/** A message that only exists on this phone: one that is being sent, or a system line. */
export function createStubMessage(
  {
    $key = '',
    $state,
    $type = 'outbound',
    author,
    dateCreated = new Date().toISOString(),
    text = '',
  }: StubFields,
  images: readonly MessageImage[] = [],
): WidgetMessage {
  const fields = {
    $key,
    $state,
    $type,
    $whoRead: [],
    _id: $key,
    text,
    rawText: text,
    dateCreated,
    dateEdited: null,
    replyToId: null,
    tag: null,
    intercomTemplateAnsweredWith: null,
    intercomOrderId: null,
    isCensored: false,
    isHiddenDeleted: false,
    isDeleted: false,
    isUnread: false,
    isUseless: false,
    editable: false,
    deletable: false,
    author,
    whoRead: [],
    actions: [],
    buttons: [],
  };
  if (images.length === 0) return { ...fields, __typename: 'TextMessage' };
  const ownImages = images.map((image) => {
    const key = getMessageImageKey($key, image._id);
    return { ...image, $key: key, _id: key };
  });
  return { ...fields, __typename: 'ImageMessage', caption: text, images: ownImages };
}
