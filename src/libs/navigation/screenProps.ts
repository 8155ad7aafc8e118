import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

/** The props of every screen. This `navigation` does not ignore double taps: `useVeltoNavigation` does. */
export type ScreenProps = { navigation: StackNavigationProp<ParamListBase> };
