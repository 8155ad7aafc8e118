import { showToast } from '@libs/uikit-rn';

export const showFailure = (text = 'Что-то пошло не так, повторите позже'): void =>
  showToast(text, { design: 'danger' });
