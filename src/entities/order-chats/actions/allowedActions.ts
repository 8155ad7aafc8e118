// What the server allows the customer to do in a chat.
import type {
  ChatActionsFragmentFragment,
  ChatAdditionalActionFragmentFragment,
  MessengerChatsActionsQuery,
} from '../api/MessengerChatsActions.generated';

type RawAction = NonNullable<
  NonNullable<NonNullable<ChatActionsFragmentFragment['msngrEnrich']>['actions']>[number]
>;
/** A button below the chat. */
export type ChatAction = RawAction & { _id: string; name: string };
/** An entry in the chat's menu, with its own confirmation. */
export type ChatAdditionalAction = ChatAdditionalActionFragmentFragment & { _id: string };

/** The actions that have a meaning for the app. Any others are only sent to the server. */
export type ChatActionId =
  /** This and the next one choose the specialist. */
  | 'msngr_cl_p_nazn'
  | 'msngr_o_nazn'
  /** These drop the chosen specialist: after the contract, before it, and after the choice. */
  | 'msngr_o_otznm0'
  | 'msngr_o_dgvr0'
  | 'msngr_p_snyat'
  /** Offers the order to the specialist, and withdraws the offer. */
  | 'msngr_o_pchosen'
  | 'msngr_o_pchosen0'
  | 'msngr_cl_obmenkontlg'
  /** Contains a link to the review. */
  | 'msngr_cl_review'
  /** Whether support was able to help. */
  | 'intercom-mark-ok'
  | 'intercom-mark-bad';

const findChat = (answer: MessengerChatsActionsQuery | undefined, chatId: string) =>
  answer?.messengerChats?.find((chat) => chat?._id === chatId);

/** The actions that can be shown. */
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

/** Whether support is only asking if it has helped. */
export const checkActionsEndScenario = (actions: readonly { _id: string | null }[] | undefined): boolean =>
  actions?.length === 2 &&
  actions.every(({ _id }) => _id === 'intercom-mark-ok' || _id === 'intercom-mark-bad');

/** If the server offers several of these, it means the first. */
const cancelIds = ['msngr_o_otznm0', 'msngr_o_dgvr0', 'msngr_p_snyat'] as const;
const chooseIds = ['msngr_cl_p_nazn', 'msngr_o_nazn'] as const;

const offers = (id: ChatActionId) => (actions: readonly ChatAction[]) =>
  actions.some(({ _id }) => _id === id);

export const canCancelChosenSpecAfterContract = offers('msngr_o_otznm0');
export const canCancelChosenSpecBeforeContract = offers('msngr_o_dgvr0');
export const canCancelChosenSpecAfterAppointment = offers('msngr_p_snyat');
export const canChooseSpec = offers('msngr_cl_p_nazn');
/** Another form of the same action. */
export const canChooseSpecLG = offers('msngr_o_nazn');

export const isChooseAction = (actionId: string | null | undefined): boolean =>
  chooseIds.some((id) => id === actionId);

export const findCancelAction = (actions: readonly ChatAction[]): ChatActionId | undefined =>
  cancelIds.find((id) => offers(id)(actions));
export const findChooseAction = (actions: readonly ChatAction[]): ChatActionId | undefined =>
  chooseIds.find((id) => offers(id)(actions));
