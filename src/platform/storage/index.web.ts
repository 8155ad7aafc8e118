import { browserStorage } from './browserStorage';
import type { Storage } from './types';

export type { Storage };

export const openStorage = (name: string): Storage => browserStorage('localStorage', name);

export const keyValue = openStorage('app');
