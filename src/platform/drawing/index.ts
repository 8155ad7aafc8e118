import { type ComponentClass, createElement } from 'react';
import { makeDrawOnce, type Shape, shapesIn } from './shapes';

export { SvgUri as RemoteSvg } from 'react-native-svg';

/**
 * For drawings that are shown many times, like icons: `draw` runs once for each set of arguments. react-native-svg works
 * out the native views of every copy anew, which costs several times as much as to show them.
 */
export const drawOnce = makeDrawOnce((drawing) => nativeViews(drawing)!);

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
