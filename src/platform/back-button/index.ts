import { BackHandler, Platform } from 'react-native';
import { onBackPress as onOwnPress } from './browserBack';
import type { OnBackPress } from './types';

const onAndroidPress: OnBackPress = (handle) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handle);
  return () => subscription.remove();
};

export const onBackPress = Platform.OS === 'ios' ? onOwnPress : onAndroidPress;
