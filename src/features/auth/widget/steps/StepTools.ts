import type { StrategyInfo } from '../strategyInfo';

/** The tools that each step's hook receives. */
export type StepTools = Pick<StrategyInfo, 'controller' | 'eventNotifier'>;
