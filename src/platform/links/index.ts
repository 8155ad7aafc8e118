import { Linking } from 'react-native';
import { keyValue } from '../storage';
import type { GetLaunchLink, OnLink } from './types';

const FOLLOWED = 'launch_link_followed';
let isFollowed = false;

export const getLaunchLink: GetLaunchLink = async () => {
  isFollowed = (await keyValue.get(FOLLOWED)) !== null;
  await keyValue.remove(FOLLOWED);
  return isFollowed ? null : Linking.getInitialURL();
};

export function forgetLaunchLink(): void {
  isFollowed = true;
}

/**
 * Call this just before the scripts restart, because the system reports the launch link again afterwards. Storing this
 * any earlier would also affect the next launch, which may be by the same link.
 */
export function keepLaunchLinkForgotten(): void {
  if (isFollowed) void keyValue.set(FOLLOWED, 'true'); // written before this returns
}

export const onLink: OnLink = (listener) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
