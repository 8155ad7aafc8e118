import { createElement } from 'react';

/** Browsers take a drawing as it is. */
export const drawOnce = <Draw>(draw: Draw): Draw => draw;

type RemoteSvgProps = { uri: string; width?: number; height?: number };

/** Without a size it has its own. */
export const RemoteSvg = ({ uri, ...size }: RemoteSvgProps) =>
  createElement('img', { src: uri, alt: '', ...size });
