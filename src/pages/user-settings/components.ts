// What the settings pages share.
export { EnterEmail } from './email/EnterEmail';
export { AccountMini } from './home/AccountMini';
export { BackofficeBanner } from './home/BackofficeBanner';
export { SupportItem } from './home/SupportItem';
export {
  BackButton,
  BackToZozItem,
  CONFIRM_ADDRESS,
  CounterContainer,
  DefaultItem,
  EmptyState,
  ItemLine,
  ItemWithCounter,
  MenuItem,
} from './rows';
