export { useVoverOOrderCancelByWizardMutation } from './api/VoverOOrderCancelByWizard.generated';
export { AnswerItemsList } from './AnswerItemsList';
export { OrderCancelPoll } from './OrderCancelPoll';
export type { CancelPollSpecialist } from './CancelBlocks';
export type { CancelPollReply } from './WhoDidYouAgreeWithBlock';
