import { Price } from './Price';

export const One = () => <Price value={1800} pretty currencySymbol="₽" priceRenderMode="heading" />;
export const From = () => (
  <Price value={[1800, null]} pretty currencySymbol="₽" edizm="за услугу" priceRenderMode="heading" />
);
export const Range = () => (
  <Price value={[1800, 25000]} pretty currencySymbol="₽" edizm="за час" priceRenderMode="heading" />
);
export const Agreed = () => <Price value={0} priceRenderMode="heading" priceUnknownHeadingSize="s" />;
export const InText = () => <Price value={1500} pretty currencySymbol="₽" edizm="за м²" />;
