import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useInvokeOnce } from '@core/hooks';
import {
  PermissionsRequestComponent,
  setNotificationPermissionsRequestedAfterZOZ,
} from '@entities/notifications';

/** For customers who came over signed in from the former client, and so never passed this step of the sign-in. */
export function PermissionsFromZozScreen({ navigation }: { navigation: StackNavigationProp<ParamListBase> }) {
  const leave = useInvokeOnce(() => {
    void setNotificationPermissionsRequestedAfterZOZ();
    navigation.goBack();
  });
  return <PermissionsRequestComponent onSuccess={leave} />;
}
