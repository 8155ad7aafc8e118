export { CancelPollScreen } from './CancelPollScreen';
