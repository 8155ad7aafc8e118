import { ReminderSheet } from './ReminderSheet';

type OrderExistsReminderProps = { onGoWithCleanStart: () => void; onGoToExistsOrder: () => void };

export const OrderExistsReminder = ({ onGoWithCleanStart, onGoToExistsOrder }: OrderExistsReminderProps) => (
  <ReminderSheet
    title="У Вас уже есть заказ по этой услуге"
    goOnLabel="Открыть"
    onGoOn={onGoToExistsOrder}
    onGoWithCleanStart={onGoWithCleanStart}
  />
);
