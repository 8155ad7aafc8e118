import type { ColorToken } from '../tokens';
import type { ToastDesign } from './toastApi';

type Look = {
  background: ColorToken;
  barStyle: 'dark-content' | 'light-content';
  text: ColorToken;
};

export const designs: Record<ToastDesign, Look> = {
  default: { background: 'g200', barStyle: 'dark-content', text: 'g500' },
  base: { background: 'g100', barStyle: 'dark-content', text: 'g500' },
  success: { background: 'success500', barStyle: 'light-content', text: 'g100' },
  danger: { background: 'error500', barStyle: 'light-content', text: 'g100' },
};
