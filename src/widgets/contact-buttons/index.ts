export { ButtonActions } from './ButtonActions';
export { useProfileActions } from './useProfileActions';
export { useProfilePhone } from './useProfilePhone';
