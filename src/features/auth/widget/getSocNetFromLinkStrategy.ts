import type { StrategyType } from '../strategy/strategiesConfig';

const socNets: Partial<Record<StrategyType, string>> = {
  linkVk: 'vk',
  linkFb: 'fb',
  linkApple: 'apple',
  linkGo: 'go',
};

/** The social network that a strategy links to an account. */
export const getSocNetFromLinkStrategy = (type: StrategyType): string | undefined => socNets[type];
