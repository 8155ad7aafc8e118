// What the server lets the customer do in a chat.
import type {
  ChatActionsFragmentFragment,
  ChatAdditionalActionFragmentFragment,
  MessengerChatsActionsQuery,
} from '../api/MessengerChatsActions.generated';

type RawAction = NonNullable<
  NonNullable<NonNullable<ChatActionsFragmentFragment['msngrEnrich']>['actions']>[number]
>;
/** A button under the chat. */
export type ChatAction = RawAction & { _id: string; name: string };
/** An entry of the chat's menu, with its own question. */
export type ChatAdditionalAction = ChatAdditionalActionFragmentFragment & { _id: string };

/** The actions that mean something to the app. Any other one is only carried out. */
export type ChatActionId =
  /** Chooses the specialist, as does the next one. */
  | 'msngr_cl_p_nazn'
  | 'msngr_o_nazn'
  /** Drops the chosen specialist after the contract, before it, or after the appointment. */
  | 'msngr_o_otznm0'
  | 'msngr_o_dgvr0'
  | 'msngr_p_snyat'
  /** Offers the order to the specialist, and takes the offer back. */
  | 'msngr_o_pchosen'
  | 'msngr_o_pchosen0'
  | 'msngr_cl_obmenkontlg'
  /** Has a link to the review. */
  | 'msngr_cl_review'
  /** Whether the support has helped. */
  | 'intercom-mark-ok'
  | 'intercom-mark-bad';

const findChat = (answer: MessengerChatsActionsQuery | undefined, chatId: string) =>
  answer?.messengerChats?.find((chat) => chat?._id === chatId);

/** Those that can be shown. */
export const selectChatActions = (
  answer: MessengerChatsActionsQuery | undefined,
  chatId: string,
): ChatAction[] =>
  (findChat(answer, chatId)?.msngrEnrich?.actions ?? []).filter((action): action is ChatAction =>
    Boolean(action?._id && action.name),
  );

export const selectChatAdditionalActions = (
  answer: MessengerChatsActionsQuery | undefined,
  chatId: string,
): ChatAdditionalAction[] =>
  (findChat(answer, chatId)?.msngrEnrich?.additionalActions ?? []).filter(
    (action): action is ChatAdditionalAction => Boolean(action?._id),
  );

/** Whether the support asks only if it has helped. */
export const checkActionsEndScenario = (actions: readonly { _id: string | null }[] | undefined): boolean =>
  actions?.length === 2 &&
  actions.every(({ _id }) => _id === 'intercom-mark-ok' || _id === 'intercom-mark-bad');

const findFirst = (ids: ChatActionId[], actions: ChatAction[]): ChatActionId | undefined =>
  ids.find((id) => actions.some(({ _id }) => _id === id));

/** Of several, the server means the first. */
export const findCancelAction = (actions: ChatAction[]) =>
  findFirst(['msngr_o_otznm0', 'msngr_o_dgvr0', 'msngr_p_snyat'], actions);
export const findChooseAction = (actions: ChatAction[]) =>
  findFirst(['msngr_cl_p_nazn', 'msngr_o_nazn'], actions);
