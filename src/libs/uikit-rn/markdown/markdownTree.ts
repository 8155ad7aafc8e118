import MarkdownIt, { type Token } from 'markdown-it';

export type MarkdownNode = {
  /** "paragraph", "heading1", "textgroup", "text", "link"… */
  kind: string;
  /** The text without markup. */
  content: string;
  attributes: { href?: string; src?: string };
  children: MarkdownNode[];
  isStrong?: boolean;
  isStruck?: boolean;
  /** The bullet or number of a list item. */
  marker?: string;
};

const markdown = new MarkdownIt();

const nodeOf = (kind: string, content = ''): MarkdownNode => ({
  kind,
  content,
  attributes: {},
  children: [],
});

/** Parses markdown into the nodes that `renderRules` draws. */
export function markdownTree(text: string): MarkdownNode[] {
  const root = nodeOf('root');
  const open = [root];
  for (const token of markdown.parse(text, {})) {
    const parent = open.at(-1)!;
    if (token.type === 'inline') {
      const line = token.children ?? [];
      parent.content = plainText(line);
      parent.children.push(...inGroups(lineNodes(line)));
    } else if (token.hidden) {
      continue; // a paragraph in a list without blank lines
    } else if (token.nesting < 0) {
      open.pop();
    } else {
      const node = blockNode(token);
      parent.children.push(node);
      if (token.nesting > 0) open.push(node);
    }
  }
  return root.children;
}

function blockNode({ type, tag, content, info }: Token): MarkdownNode {
  if (type === 'heading_open') return nodeOf(tag.replace('h', 'heading'));
  const node = nodeOf(type.replace('_open', ''), content);
  if (node.kind === 'list_item') node.marker = info ? `${info}.` : '•';
  return node;
}

const isBreak = (kind: string) => kind === 'softbreak' || kind === 'hardbreak';

const plainText = (line: Token[]): string =>
  line.map(({ type, content }) => (isBreak(type) ? ' ' : content)).join('');

function lineNodes(line: Token[]): MarkdownNode[] {
  const nodes: MarkdownNode[] = [];
  let link: MarkdownNode | undefined;
  let strong = 0;
  let struck = 0;
  for (const token of line) {
    const { type, nesting, content } = token;
    if (type === 'link_open') {
      link = nodeOf('link');
      link.attributes.href = String(token.attrGet('href'));
      nodes.push(link);
    } else if (type === 'link_close') {
      link = undefined;
    } else if (nesting) {
      if (type.startsWith('s_')) struck += nesting;
      else strong += nesting;
    } else {
      const node: MarkdownNode = { ...nodeOf(type, content), isStrong: strong > 0, isStruck: struck > 0 };
      if (type === 'image') node.attributes.src = String(token.attrGet('src'));
      if (type === 'image' && link) link.kind = 'blocklink';
      (link?.children ?? nodes).push(node);
    }
  }
  return nodes;
}

/**
 * Texts can only share a line inside another text, but pictures must be in a view. So the texts between two
 * pictures form a group.
 */
function inGroups(line: MarkdownNode[]): MarkdownNode[] {
  const groups: MarkdownNode[] = [];
  let isApart = false;
  for (const node of line) {
    const { kind, content } = node;
    if (kind === 'image' || kind === 'blocklink') {
      groups.push(node);
      continue;
    }
    let group = groups.at(-1);
    if (group?.kind !== 'textgroup') {
      group = nodeOf('textgroup');
      groups.push(group);
      isApart = false;
    }
    // Texts are drawn without the spaces around them. A space between two texts is a separate node, except before
    // links, which draw it themselves.
    isApart ||= /^\s/.test(content);
    if (kind === 'text' && !content.trim()) continue;
    if (isApart && group.children.length > 0 && kind !== 'link' && !isBreak(kind))
      group.children.push(nodeOf('space'));
    group.children.push(node);
    isApart = /\s$/.test(content);
  }
  return groups;
}
