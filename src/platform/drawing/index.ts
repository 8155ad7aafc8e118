import { type ComponentClass, createElement, type ReactElement } from 'react';
import type { SvgProps } from 'react-native-svg';
import { type Shape, shapesIn } from './shapesIn';

export { SvgUri as RemoteSvg } from 'react-native-svg';

/**
 * For drawings that are shown many times, like icons: `draw` runs once for each set of arguments. react-native-svg works
 * out the native views of every copy anew, which costs several times as much as to show them.
 */
export function drawOnce<Given extends (number | string)[]>(
  draw: (...given: Given) => ReactElement<SvgProps>,
) {
  const drawn: Record<string, ReactElement<SvgProps>> = {};
  return (...given: Given) => (drawn[given.join()] ??= nativeViews(draw(...given))!);
}

/** The library's shapes are class components that only turn their properties into those of a native view. */
function nativeViews({ type, key, props }: Shape): Shape | null {
  if (typeof type === 'string') {
    const { ref: _, children, ...own } = props;
    return createElement(type, { ...own, key: key ?? undefined }, shapesIn(children).map(nativeViews));
  }
  const Library = type as ComponentClass;
  const drawn = new Library({ ...Library.defaultProps, ...props }).render() as Shape | null;
  return drawn && nativeViews({ ...drawn, key });
}
