import { deepMerge } from '@core/deepMerge';
import { webSite } from '@core/endpoints';
import { strategiesConfig, type StrategyType } from '../strategy/strategiesConfig';
import type { AbTests, AuthWidgetSettings } from './types';

const defaults = {
  baseUrl: webSite,
  defaultOrderCityId: 'vlto',
  abTests: { useMobileId: false, successDesign: 'checkIcon' } satisfies AbTests,
};
const allStrategies = Object.keys(strategiesConfig) as StrategyType[];

type WidgetConfig = AuthWidgetSettings & typeof defaults & { availableStrategies: StrategyType[] };

/** Merges the given settings with the defaults, and adds the available strategies. */
export function buildWidgetSetting(settings: AuthWidgetSettings): WidgetConfig {
  const { availableStrategies = allStrategies } = settings;
  return {
    ...deepMerge(defaults, settings),
    availableStrategies: availableStrategies.filter((type) => !strategiesConfig[type].disabled),
  };
}
