import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

/** What the navigator gives to every screen. Its `navigation` is the plain one: nothing guards it against a second tap. */
export type ScreenProps = { navigation: StackNavigationProp<ParamListBase> };
