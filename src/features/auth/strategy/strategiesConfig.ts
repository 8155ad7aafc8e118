import type { AuthStrategyType } from '@contract/inputs.generated';

export type StrategyType = AuthStrategyType;

type Strategy = {
  /** The social network confirms the customer in its own window. */
  isSocNetWithPopup?: boolean;
  disabled?: boolean;
};

/** In the order they are offered. */
export const strategiesConfig: Record<StrategyType, Strategy> = {
  vk: { isSocNetWithPopup: true },
  fb: { isSocNetWithPopup: true },
  linkVk: { isSocNetWithPopup: true },
  linkFb: { isSocNetWithPopup: true },
  yandex: { isSocNetWithPopup: false },
  phone: { isSocNetWithPopup: false },
  google: { isSocNetWithPopup: false, disabled: true },
  apple: { isSocNetWithPopup: false, disabled: true },
  changePhone: {},
  linkApple: { disabled: true },
  linkGo: { disabled: true },
};
