import { useEffect, useEffectEvent } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { logger } from '@core/logger';
import { useClient } from '@entities/client';
import { useUserGeo } from '@entities/geo';
import { DeprecatedTypography, hideToast, showToast, ToastText } from '@libs/uikit-rn';
import type { ChangeGeoCityEvent } from '../../model';
import type { SessionEvents } from '../../player/PlayerSession';
import { useWizardData } from '../../player/wizardData';

const extractGeoCityChangedEvent = (events: SessionEvents): ChangeGeoCityEvent | undefined =>
  events.find(
    (event): event is ChangeGeoCityEvent =>
      event !== null && '__typename' in event && event.__typename === 'ChangeGeoCityEvent',
  );

/** An address in another city changes the customer's city, unless they object. */
export function useCheckNewUserGeo(): void {
  const event = extractGeoCityChangedEvent(useWizardData().events);
  const clientId = useClient().data?.id;
  const oldCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const geoplaceId = useUserGeo(({ geoplace }) => geoplace?.geoplaceId);
  const setUserGeo = useUserGeo((geo) => geo.setUserGeo);

  const change = useEffectEvent(async (newGeoCity: NonNullable<ChangeGeoCityEvent['geoCity']>) => {
    const { id, name } = newGeoCity;
    if (!id) return;
    const logged = { tags: ['#wizard'], event: { action: 'changeUserGeo' } };
    if (!oldCityId)
      logger.error(
        { ...logged, msgData: { newUserGeoCityId: id, geoCityId: oldCityId } },
        'Must be old geoCity',
      );
    if (id === oldCityId || !clientId) return;
    const undo = oldCityId
      ? () => {
          void setUserGeo({ geoCityId: oldCityId, geoplaceId }, clientId);
          hideToast();
        }
      : undefined;
    try {
      await setUserGeo({ geoCityId: id }, clientId);
      showToast(<WizardGeoChangedToast geoCityName={name ?? ''} onUndoPress={undo} />, {
        duration: 5000,
        design: 'base',
      });
    } catch (error) {
      logger.error(
        { ...logged, error, msgData: { newGeoCity } },
        "Wizard: GeoChangedToast don't set new user geoCity",
      );
    }
  });
  useEffect(() => {
    if (event?.geoCity) void change(event.geoCity);
  }, [event]);
}

type ToastProps = { geoCityName: string; onUndoPress?: () => void };

const WizardGeoChangedToast = ({ geoCityName, onUndoPress }: ToastProps) => (
  <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
    <ToastText design="default">{`Поменяли ваш регион\nна ${geoCityName}`}</ToastText>
    {onUndoPress && (
      <TouchableOpacity role="button" onPress={onUndoPress} style={{ marginLeft: 16, flexShrink: 0 }}>
        <DeprecatedTypography color="g400" size="l">
          Не менять
        </DeprecatedTypography>
      </TouchableOpacity>
    )}
  </View>
);
