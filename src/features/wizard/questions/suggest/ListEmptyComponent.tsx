import { useUserGeo } from '@entities/geo';
import { TextRow, useAnnouncement } from '@libs/uikit-rn';

export function ListEmptyComponent() {
  const hasMetro = useUserGeo(({ geoCity }) => geoCity?.id === 'msk' || geoCity?.id === 'spb');
  const text = hasMetro ? 'Не нашли такое метро или район' : 'Не нашли такой город или район';
  return (
    <TextRow {...useAnnouncement(text)} size="l" subtitle="Проверьте ваш запрос" subtitleNumberOfLines={1}>
      {text}
    </TextRow>
  );
}
