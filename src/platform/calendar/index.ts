import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import type { AddToCalendar } from './types';

/** From iOS 17 on, and on every Android, the system's dialog needs no permission. */
const needsPermission = Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) < 17;

export const addToCalendar: AddToCalendar = async (event) => {
  // Without it the dialog fails, which is the answer to a customer who has refused.
  if (needsPermission) await requestCalendarPermissionsAsync();
  await createEventInCalendarAsync(event, { startNewActivityTask: false });
};
