import { capitalize } from '@core/russian';
import type { WizardListingFiltersInfo } from '@features/wizard';

type FilterBlock = WizardListingFiltersInfo['filterBlocks'][number];
const LONGEST_TITLE = 20;

/** The text of an answered block's chip. */
export function getChipTitle({ type, title, values }: FilterBlock): string | null {
  if (type === 'WIZARD_LISTING_FILTERS_VELTO_X_SPECIFY_SERVICE') return 'Уточнение услуги';
  if (type === 'WIZARD_LISTING_FILTERS_VELTO_X_LOCATION') return title;
  const all = values.join(', ').toLocaleLowerCase();
  return capitalize(all.length > LONGEST_TITLE ? `${all.slice(0, LONGEST_TITLE)}...` : all);
}

/** The number next to it. */
export function getChipCount({ type, values, subValuesCount }: FilterBlock): number | undefined {
  if (type === 'WIZARD_LISTING_FILTERS_VELTO_X_SPECIFY_SERVICE') return values.length;
  return type === 'WIZARD_LISTING_FILTERS_VELTO_X_LOCATION' ? subValuesCount : undefined;
}
