export { BannedProfileOrderBottomSheet } from './banned/BannedProfileOrderBottomSheet';
export { CancelChosenSpecModal } from './chosen/CancelChosenSpecModal';
export { OrderScreen, type OrderScreenParams } from './OrderScreen';
