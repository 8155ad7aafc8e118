import { useInvokeOnce } from '@core/hooks';
import {
  PermissionsRequestComponent,
  setNotificationPermissionsRequestedAfterZOZ,
} from '@entities/notifications';
import type { ScreenProps } from '@libs/navigation';

/** For customers who were already signed in when they moved from the previous app, and so were never asked. */
export function PermissionsFromZozScreen({ navigation }: ScreenProps) {
  const leave = useInvokeOnce(() => {
    void setNotificationPermissionsRequestedAfterZOZ();
    navigation.goBack();
  });
  return <PermissionsRequestComponent onSuccess={leave} />;
}
