export { BannedProfileOrderBottomSheet } from './banned/BannedProfileOrderBottomSheet';
export { CancelChosenSpecModal } from './chosen/CancelChosenSpecModal';
export { trackSelectedSpecialistActionClicked } from './chosen/chosenAnalytics';
export { OrderScreen, type OrderScreenParams } from './OrderScreen';
