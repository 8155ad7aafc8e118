export { DebugScreenBottomSheet } from './DebugScreenBottomSheet';
