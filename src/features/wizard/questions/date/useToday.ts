import { useAsOfNow } from '@core/hooks';
import { type Day, getRFCDate } from './days';

export const useToday = (): Day => useAsOfNow(() => getRFCDate(new Date()));
