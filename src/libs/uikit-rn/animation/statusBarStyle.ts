import type { StatusBarProps } from 'react-native';

export type StatusBarStyle = Pick<StatusBarProps, 'barStyle' | 'backgroundColor' | 'animated'>;
