import { cloneElement, type ComponentClass, createElement, type ReactElement } from 'react';
import { makeDrawOnce, type Shape, shapesIn } from './shapes';

/** For drawings that appear many times, like icons: calls `draw` only once for each set of arguments. */
export const drawOnce = makeDrawOnce((drawing) =>
  cloneElement(drawing, {}, shapesIn(drawing.props.children).map(plainShape)),
);

/** The library's shapes are class components that only convert their props into those of an element. */
function plainShape({ type, key, props }: Shape): ReactElement {
  const Library = type as ComponentClass;
  const shape = new Library(props).render() as Shape;
  const { ref: _, ...own } = shape.props;
  return createElement(shape.type, { ...own, key });
}

type RemoteSvgProps = { uri: string; width?: number; height?: number };

/** Without a size, the picture keeps its own. */
export const RemoteSvg = ({ uri, ...size }: RemoteSvgProps) =>
  createElement('img', { src: uri, alt: '', ...size });
