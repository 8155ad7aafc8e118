import { buildHybridInterpolator, fadeInterpolation, type RootNavigator, SCREENS } from '@libs/navigation';
import { AddPhotoScreen } from '../after-sign-in/AddPhotoScreen';
import { MicroProfileScreen } from '../after-sign-in/MicroProfileScreen';
import { PermissionsRequestScreen } from '../after-sign-in/PermissionsRequestScreen';
import { HomeScreen } from './HomeScreen';

const { HOME, ADD_PHOTO, MICRO_PROFILE, PERMISSIONS_REQUEST } = SCREENS.AUTH;

/** The screens of the sign-in, and those shown right after it. */
export const createAuthApp = (Stack: RootNavigator) => (
  <Stack.Group
    screenOptions={{ headerShown: false, cardStyleInterpolator: buildHybridInterpolator('horizontal') }}
  >
    <Stack.Screen
      name={HOME}
      getComponent={() => HomeScreen}
      options={{ cardStyleInterpolator: fadeInterpolation }}
    />
    <Stack.Screen name={ADD_PHOTO} getComponent={() => AddPhotoScreen} options={{ gestureEnabled: false }} />
    <Stack.Screen name={MICRO_PROFILE} getComponent={() => MicroProfileScreen} />
    <Stack.Screen name={PERMISSIONS_REQUEST} getComponent={() => PermissionsRequestScreen} />
  </Stack.Group>
);
