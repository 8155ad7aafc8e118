import { type ComponentClass, createElement } from 'react';
import { makeDrawOnce, type Shape, shapesIn } from './shapes';

export { SvgUri as RemoteSvg } from 'react-native-svg';

/**
 * For drawings that appear many times, like icons: calls `draw` only once for each set of arguments.
 * react-native-svg recomputes the native views for every copy, which costs several times as much as showing them.
 */
export const drawOnce = makeDrawOnce((drawing) => nativeViews(drawing)!);

/** The library's shapes are class components that only convert their props into those of a native view. */
function nativeViews({ type, key, props }: Shape): Shape | null {
  if (typeof type === 'string') {
    const { ref: _, children, ...own } = props;
    return createElement(type, { ...own, key: key ?? undefined }, shapesIn(children).map(nativeViews));
  }
  const Library = type as ComponentClass;
  const drawn = new Library({ ...Library.defaultProps, ...props }).render() as Shape | null;
  return drawn && nativeViews({ ...drawn, key });
}
