// Lays out the kit's examples as phones do. Their rules differ from those of browsers: for example, `flex: 1` has no
// width at all in a row that is as wide as its content.
import { expect, it } from 'vitest';
import Yoga, * as yoga from 'yoga-layout';
import { draw, startPhone } from './nativePhone';

type View = {
  view: string;
  props: { display?: string; fontSize?: number; testID?: string; text?: string; [name: string]: unknown };
  children: View[];
};
type Text = { example: string; text: string; box: yoga.Node };

/** Keeps the views on the screen, which the simulated phone only counts. */
const keepScreen = `
  __turboModuleProxy('ImageLoader').getSize = async () => ({ width: 800, height: 600 });
  let screen;
  const { completeRoot, createNode } = nativeFabricUIManager;
  const change = ({ view, props, children }, newProps, newChildren = []) =>
    ({ view, props: { ...props, ...newProps }, children: [...newChildren] });
  Object.assign(nativeFabricUIManager, {
    createNode(tag, view, root, props, instance) {
      createNode(tag, view, root, props, instance);
      return { view, props: { ...props }, children: [] };
    },
    cloneNodeWithNewProps: (node, props) => change(node, props, node.children),
    cloneNodeWithNewChildren: (node) => change(node),
    cloneNodeWithNewChildrenAndProps: (node, props) => change(node, props),
    appendChild: (parent, child) => parent.children.push(child),
    appendChildToSet: (set, child) => set.push(child),
    completeRoot(root, set) {
      screen = set;
      completeRoot(root, set);
    },
  });`;

const config = Yoga.Config.create();
config.setErrata(yoga.Errata.All); // as React Native does

/** Styles whose values are words, under the names of Yoga's setters. */
const words: Record<string, Record<string, unknown>> = {
  AlignContent: yoga.Align,
  AlignItems: yoga.Align,
  AlignSelf: yoga.Align,
  Display: yoga.Display,
  FlexDirection: yoga.FlexDirection,
  FlexWrap: { ...yoga.Wrap, Nowrap: yoga.Wrap.NoWrap },
  JustifyContent: yoga.Justify,
  Overflow: yoga.Overflow,
  Position: yoga.PositionType,
};
const capital = (name: string) => name.replace(/(?:^|-)(.)/g, (_all, letter: string) => letter.toUpperCase());

function applyStyle(box: yoga.Node, style: string, value: unknown): void {
  const setters = box as unknown as Record<string, ((...given: unknown[]) => void) | undefined>;
  const name = capital(style);
  const [, space, side] =
    /^(Margin|Padding|)(Left|Right|Top|Bottom|Start|End|Horizontal|Vertical|)$/.exec(name) ?? [];
  const [, lines] = /^(Row|Column|)Gap$/i.exec(name) ?? [];
  if (name in words)
    setters[`set${name === 'Position' ? 'PositionType' : name}`]!(words[name]![capital(String(value))]);
  else if (side !== undefined)
    setters[`set${space || 'Position'}`]!(yoga.Edge[(side || 'All') as 'All'], value);
  else if (lines !== undefined) setters.setGap!(yoga.Gutter[(lines || 'All') as 'All'], value);
  else setters[`set${name}`]?.(value);
}

const textOf = ({ props, children }: View): string => props.text ?? children.map(textOf).join('');

/** Builds the boxes of a view and of everything in it, and adds its texts to `texts`. */
function build({ view, props, children }: View, around: string, texts: Text[]): yoga.Node {
  const example = /^\w+\.\w+$/.exec(props.testID ?? '')?.[0] ?? around;
  const box = Yoga.Node.create(config);
  for (const [name, value] of Object.entries(props))
    if (typeof value === 'number' || typeof value === 'string') applyStyle(box, name, value);
  if (props.display === 'none') return box;
  if (view === 'RCTText') {
    const text = children.map(textOf).join('');
    const size = props.fontSize ?? 14;
    box.setMeasureFunc((width, mode) => {
      const whole = text.length * size * 0.55; // about as wide as real letters
      const wide = mode === yoga.MeasureMode.Undefined ? whole : Math.min(whole, width);
      return { width: wide, height: size * Math.ceil(whole / Math.max(wide, 1)) };
    });
    if (text.trim()) texts.push({ example, text, box });
    return box;
  }
  children.forEach((child, index) => box.insertChild(build(child, example, texts), index));
  return box;
}

it('has room for every text of the kit', async () => {
  const phone = startPhone(
    { script: 'dist/testApp/android.js', component: 'testApp', props: { name: 'kit' } },
    keepScreen,
  );
  await draw(phone);
  const texts: Text[] = [];
  const screen = build({ view: '', props: {}, children: phone.run('screen') as View[] }, '', texts);
  screen.calculateLayout(390, 844);
  expect(texts.length).toBeGreaterThan(500);
  const hidden = texts.filter(({ box }) => box.getComputedWidth() < 1 || box.getComputedHeight() < 1);
  expect(hidden.map(({ example, text }) => `${example}: ${text}`)).toEqual([]);
});
