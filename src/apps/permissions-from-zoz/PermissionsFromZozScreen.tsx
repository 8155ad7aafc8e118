import { useInvokeOnce } from '@core/hooks';
import {
  PermissionsRequestComponent,
  setNotificationPermissionsRequestedAfterZOZ,
} from '@entities/notifications';
import type { ScreenProps } from '@libs/navigation';

/** For customers who came over signed in from the former client, and so never passed this step of the sign-in. */
export function PermissionsFromZozScreen({ navigation }: ScreenProps) {
  const leave = useInvokeOnce(() => {
    void setNotificationPermissionsRequestedAfterZOZ();
    navigation.goBack();
  });
  return <PermissionsRequestComponent onSuccess={leave} />;
}
