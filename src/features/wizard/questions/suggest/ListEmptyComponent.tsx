import { useUserGeo } from '@entities/geo';
import { TextRow } from '@libs/uikit-rn';

export function ListEmptyComponent() {
  const hasMetro = useUserGeo(({ geoCity }) => geoCity?.id === 'msk' || geoCity?.id === 'spb');
  return (
    <TextRow size="l" subtitle="Проверьте ваш запрос" subtitleNumberOfLines={1}>
      {hasMetro ? 'Не нашли такое метро или район' : 'Не нашли такой город или район'}
    </TextRow>
  );
}
