import { cloneElement, isValidElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type MarkdownNode, markdownTree } from './markdownTree';
import { renderRules } from './renderRules';

type MarkdownTypographyProps = {
  /** The markdown text. */
  children?: string;
  /** Receives the address of a pressed link. By default, the system opens it. */
  onLinkPress?: (address: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Markdown in the kit's typography. */
export function MarkdownTypography({ children = '', onLinkPress, containerStyle }: MarkdownTypographyProps) {
  const draw = (nodes: MarkdownNode[]): ReactNode[] =>
    nodes.map((node, index) => {
      const drawn = renderRules[node.kind]?.(node, draw(node.children), onLinkPress);
      // oxlint-disable-next-line react/no-array-index-key -- a different text has a different tree
      return isValidElement(drawn) ? cloneElement(drawn, { key: index }) : drawn;
    });
  return <View style={containerStyle}>{draw(markdownTree(children))}</View>;
}
