import { Linking } from 'react-native';
import type { GetLaunchLink, OnLink } from './types';

export const getLaunchLink: GetLaunchLink = () => Linking.getInitialURL();

export const onLink: OnLink = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
