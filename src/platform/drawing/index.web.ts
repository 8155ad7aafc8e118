import { Children, cloneElement, type ComponentClass, createElement, type ReactElement } from 'react';
import type { SvgProps } from 'react-native-svg';

/** For drawings that are shown many times, like icons: `draw` runs once for each set of arguments. */
export function drawOnce<Given extends (number | string)[]>(
  draw: (...given: Given) => ReactElement<SvgProps>,
) {
  const drawn: Record<string, ReactElement<SvgProps>> = {};
  return (...given: Given) => (drawn[given.join()] ??= withPlainShapes(draw(...given)));
}

const withPlainShapes = (drawing: ReactElement<SvgProps>) =>
  cloneElement(drawing, {}, Children.map(drawing.props.children as ReactElement<object>, plainShape));

/** The library's shapes are class components that only turn their properties into those of an element. */
function plainShape({ type, key, props }: ReactElement<object>): ReactElement {
  const Library = type as ComponentClass;
  const shape = new Library(props).render() as ReactElement<{ ref?: unknown }>;
  const { ref: _, ...own } = shape.props;
  return createElement(shape.type, { ...own, key });
}

type RemoteSvgProps = { uri: string; width?: number; height?: number };

/** Without a size it has its own. */
export const RemoteSvg = ({ uri, ...size }: RemoteSvgProps) =>
  createElement('img', { src: uri, alt: '', ...size });
