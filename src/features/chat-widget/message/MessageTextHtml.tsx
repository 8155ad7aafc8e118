import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { normalizeUri } from '@core/endpoints';
import { TOKENS } from '@libs/uikit-rn';
import { type FormattedMessage, MESSAGE_ACTION_ATTRNAME } from '../core';
import { HtmlImage } from './HtmlImage';
import { type HtmlElement, type HtmlNode, isBlock, isElement, parseHtml, withActions } from './htmlTree';
import { inlineStyle } from './inlineStyle';
import type { OnLinkPress } from './LinkifiedMessageText';
import { MessageButtons } from './MessageButtons';
import { statusIcons } from './statusIcons';
import { Typography } from './Typography';

export const MESSAGE_TEXT_CONTAINER = 'message_text_container';

type Presses = {
  onMessageActionOrLinkPress: OnLinkPress;
  /** Missing if the author's pictures can't be opened. */
  onMessageImagePress?: (url: string, event: GestureResponderEvent) => void;
};

type MessageTextHtmlProps = Presses & { message: FormattedMessage; style: StyleProp<TextStyle> };

/** A message from the server, with its buttons. */
export function MessageTextHtml({ message, style, ...presses }: MessageTextHtmlProps) {
  const nodes = withActions(parseHtml(message.formattedText), message.actions);
  const { textAlign, ...box } = StyleSheet.flatten(style);
  return (
    <View testID={MESSAGE_TEXT_CONTAINER} style={styles.message}>
      <View style={box}>
        <Blocks nodes={nodes} look={{ textAlign }} {...presses} />
      </View>
      <MessageButtons buttons={message.buttons} messageId={message._id} messageType={message.$type} />
    </View>
  );
}

type BlocksProps = Presses & {
  nodes: HtmlNode[];
  parent?: HtmlElement;
  /** The text style inherited from the surrounding elements. */
  look: TextStyle;
};

/** Stacks block elements. Any text and inline elements between two blocks are combined into one text. */
function Blocks({ nodes, ...context }: BlocksProps) {
  const drawn: ReactNode[] = [];
  let line: HtmlNode[] = [];
  const endLine = () => {
    const trimmed = trim(line);
    if (trimmed.length > 0)
      drawn.push(
        <Typography key={drawn.length} style={context.look}>
          {drawInline(trimmed, context)}
        </Typography>,
      );
    line = [];
  };
  for (const node of nodes)
    if (isBlock(node)) {
      endLine();
      drawn.push(<Block key={drawn.length} element={node} {...context} />);
    } else line.push(node);
  endLine();
  return drawn;
}

function Block({ element, parent, look, ...presses }: Omit<BlocksProps, 'nodes'> & { element: HtmlElement }) {
  const { tag, attributes, children } = element;
  const { text, box } = inlineStyle(attributes.style);
  if (tag === 'img') {
    const uri = normalizeUri(attributes.src ?? '');
    const address = isElement(parent, 'a') ? parent.attributes.href : uri;
    const onPress = presses.onMessageImagePress;
    const image = <HtmlImage uri={uri} alt={attributes.alt} style={box} />;
    if (!address || !onPress) return image;
    return (
      <Pressable
        role="button"
        aria-label={attributes.alt || 'Открыть изображение'}
        onPress={(event) => onPress(address, event)}
      >
        {image}
      </Pressable>
    );
  }
  const content = (
    <Blocks nodes={children} parent={element} look={{ ...look, ...looks[tag], ...text }} {...presses} />
  );
  if (tag === 'a' && !(children.length === 1 && isElement(children[0], 'img')))
    return (
      <Pressable role="link" onPress={(event) => pressLink(element, presses, event)} style={box}>
        {content}
      </Pressable>
    );
  return (
    <>
      {tag === 'div' && <StatusIcon classes={attributes.class} />}
      <View style={[tag === 'p' && styles.paragraph, tag === 'li' && styles.entry, box]}>
        {tag === 'li' && <Typography style={look}>{markerOf(element, parent)}</Typography>}
        {tag === 'li' ? <View style={styles.entryText}>{content}</View> : content}
      </View>
    </>
  );
}

/** What stands before an entry of a list: a number or a dot. */
function markerOf(entry: HtmlElement, list: HtmlElement | undefined): string {
  if (!isElement(list, 'ol')) return '•';
  const entries = list.children.filter((child) => isElement(child, 'li'));
  return `${(Number(list.attributes.start) || 1) + entries.indexOf(entry)}.`;
}

function StatusIcon({ classes = '' }: { classes?: string }) {
  const names = classes.split(/\s+/);
  const draw = statusIcons.find(([name]) => names.includes(name))?.[1];
  return draw && <View style={styles.icon}>{draw()}</View>;
}

const pressLink = (
  { attributes }: HtmlElement,
  { onMessageActionOrLinkPress }: Presses,
  event: GestureResponderEvent,
) => onMessageActionOrLinkPress(attributes[MESSAGE_ACTION_ATTRNAME], attributes.href, event);

const drawInline = (nodes: HtmlNode[], presses: Presses): ReactNode[] =>
  nodes.map((node, index) => {
    if (!isElement(node)) return isElement(nodes[index - 1], 'br') ? node.trimStart() : node;
    if (node.tag === 'br') return '\n';
    const isLink = node.tag === 'a';
    return (
      <Typography
        // oxlint-disable-next-line react/no-array-index-key -- a different text has a different tree
        key={index}
        color={isLink ? 'veltoBrand' : null}
        onPress={isLink ? (event) => pressLink(node, presses, event) : undefined}
        style={[looks[node.tag], inlineStyle(node.attributes.style).text]}
      >
        {drawInline(node.children, presses)}
      </Typography>
    );
  });

/** Spaces at the edges of a block aren't drawn. */
function trim(line: HtmlNode[]): HtmlNode[] {
  const [first] = line;
  const last = line.at(-1);
  if (typeof first === 'string' && !first.trim()) return trim(line.slice(1));
  if (typeof last === 'string' && !last.trim()) return trim(line.slice(0, -1));
  return line.map((node, index) => {
    if (typeof node !== 'string') return node;
    const started = index === 0 ? node.trimStart() : node;
    return index === line.length - 1 ? started.trimEnd() : started;
  });
}

const { body, weights } = TOKENS.deprecatedFonts;
const bold: TextStyle = { fontWeight: weights.semibold };
const italic: TextStyle = { fontStyle: 'italic' };
const struck: TextStyle = { textDecorationLine: 'line-through' };
const looks: Record<string, TextStyle> = {
  a: bold, // for people who can't see the colour
  b: bold,
  strong: bold,
  h1: { ...body.l, ...bold },
  h2: { ...body.l, ...bold },
  h3: bold,
  h4: bold,
  th: bold,
  i: italic,
  em: italic,
  u: { textDecorationLine: 'underline' },
  s: struck,
  del: struck,
  small: body.s,
};

const styles = StyleSheet.create({
  message: { maxWidth: '100%' },
  paragraph: { marginBottom: 4 },
  entry: { flexDirection: 'row', gap: TOKENS.spaces[2] },
  entryText: { flexShrink: 1 },
  icon: { height: 24, margin: 12, alignItems: 'center' },
});
