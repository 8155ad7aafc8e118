import type { StrategyInfo } from '../strategyInfo';

/** What a step's hook works with. */
export type StepTools = Pick<StrategyInfo, 'controller' | 'eventNotifier'>;
