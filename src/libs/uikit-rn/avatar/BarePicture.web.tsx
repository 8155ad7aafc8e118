import { createElement, type CSSProperties } from 'react';
import type { BarePictureProps } from './frame';

/** In a browser, React Native's image would be three elements that render three times and have to be measured. */
export const BarePicture = ({ source, style }: BarePictureProps) =>
  createElement('img', {
    src: source?.uri,
    alt: '',
    draggable: false,
    style: { flexShrink: 0, objectFit: 'cover', ...(style as CSSProperties) },
  });
