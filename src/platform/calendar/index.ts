import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import type { AddToCalendar } from './types';

/** The system's dialog needs no permission on Android, or on iOS 17 and newer. */
const needsPermission = Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) < 17;

export const addToCalendar: AddToCalendar = async (event) => {
  // If the customer refuses, the dialog fails, which is all the caller needs to know.
  if (needsPermission) await requestCalendarPermissionsAsync();
  await createEventInCalendarAsync(event, { startNewActivityTask: false });
};
