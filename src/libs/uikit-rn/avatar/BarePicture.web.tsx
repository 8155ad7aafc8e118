import { createElement, type CSSProperties } from 'react';
import type { BarePictureProps } from './frame';

/** React Native's picture would be three elements here, which are drawn three times and measured. */
export const BarePicture = ({ source, style }: BarePictureProps) =>
  createElement('img', {
    src: source?.uri,
    alt: '',
    draggable: false,
    style: { flexShrink: 0, objectFit: 'cover', ...(style as CSSProperties) },
  });
