import type { ComponentProps } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { logger } from '@core/logger';
import { Button, Icon24FiNavigation, useTheme } from '@libs/uikit-rn';
import type { Position } from '@platform/location';
import type { QuestionWidgetProps } from '../questionWidget';
import { getCurrentGeolocation } from './getCurrentGeolocation';

type Props = Omit<ComponentProps<typeof Button>, 'children' | 'onPress'> &
  Pick<QuestionWidgetProps, 'analyticsAction'> & {
    /** Finding the position can take seconds. */
    onGeolocationRequested?: () => void;
    onGeolocationReceived: (position: Position) => void;
  };

/** Moves the map to the customer's position. */
export function RequestGeolocation({
  onGeolocationRequested,
  onGeolocationReceived,
  analyticsAction,
  ...props
}: Props) {
  const { g500 } = useTheme().colors;
  const findCustomer = async (event: GestureResponderEvent) => {
    analyticsAction({ name: 'wizard_use_my_location_clicked' });
    event.stopPropagation();
    onGeolocationRequested?.();
    const position = await getCurrentGeolocation({
      logger,
      onPermissionRequested: () => analyticsAction({ name: 'wizard_location_permission_requested' }),
      onPermissionRequestedSuccessfully: () =>
        analyticsAction({ name: 'wizard_location_permission_success' }),
    });
    if (!position) return;
    const { longitude, latitude } = position.coords;
    analyticsAction({
      name: 'wizard_use_my_location_success',
      longitude: String(longitude),
      latitude: String(latitude),
    });
    onGeolocationReceived(position);
  };
  return (
    <Button
      size="s"
      color="g100"
      iconOnly
      aria-label="Где я"
      {...props}
      testID="YandexGeoRequestGeolocation"
      onPress={(event) => void findCustomer(event)}
    >
      <Icon24FiNavigation color={g500} />
    </Button>
  );
}
