import { Parser } from 'htmlparser2';
import { isPhoneAction, MESSAGE_ACTION_ATTRNAME, type MessageAction } from '../core';

export type HtmlElement = { tag: string; attributes: Record<string, string>; children: HtmlNode[] };
export type HtmlNode = HtmlElement | string;

export const isElement = (node: HtmlNode | undefined, tag?: string): node is HtmlElement =>
  typeof node === 'object' && (!tag || node.tag === tag);

const unseen = new Set(['script', 'style', 'head', 'title', 'template']);
const blocks = new Set(
  'address article blockquote div dd dl dt footer h1 h2 h3 h4 h5 h6 header hr img li main ol p pre section table tbody td th thead tr ul'.split(
    ' ',
  ),
);

/** All other elements are inline. */
export const isBlock = (node: HtmlNode): node is HtmlElement =>
  isElement(node) && (blocks.has(node.tag) || node.children.some(isBlock));

/** Elements nested more deeply only add their content to those around them. Drawing them all would freeze the chat. */
const MAX_DEPTH = 100;

export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', attributes: {}, children: [] };
  const open = [root];
  const parser = new Parser({
    onopentag(tag, attributes) {
      const parent = open.at(-1)!;
      const element = { tag, attributes, children: [] };
      if (unseen.has(tag)) open.push(element);
      else if (open.length > MAX_DEPTH) open.push(parent);
      else {
        parent.children.push(element);
        open.push(element);
      }
    },
    ontext(text) {
      // Text arrives in pieces, and line breaks in the source count as spaces.
      const { children } = open.at(-1)!;
      const before = children.at(-1);
      const isNext = typeof before === 'string';
      const joined = (isNext ? before + text : text).replace(/[ \t\r\n\f]+/g, ' ');
      children.splice(isNext ? -1 : children.length, 1, joined);
    },
    onclosetag: () => void open.pop(),
  });
  parser.end(html);
  return root.children;
}

/** Updates the links that represent actions with the data of those actions. */
export function withActions(nodes: HtmlNode[], actions: MessageAction[]): HtmlNode[] {
  if (actions.length === 0) return nodes;
  return nodes.map((node) => {
    if (!isElement(node)) return node;
    const { attributes } = node;
    const children = withActions(node.children, actions);
    const action = node.tag === 'a' && actions.find(({ _id }) => _id === attributes[MESSAGE_ACTION_ATTRNAME]);
    if (!action) return { ...node, children };
    if (action.label && typeof children[0] === 'string') children[0] = action.label;
    const href = isPhoneAction(action) ? `tel:${action.phone}` : attributes.href;
    return { ...node, children, attributes: { ...attributes, ...(href && { href }) } };
  });
}
