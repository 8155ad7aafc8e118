import { cloneElement, isValidElement, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Divider } from '../divider/Divider';
import { DeprecatedHeading } from '../text/DeprecatedHeading';
import { DeprecatedTypography, type DeprecatedTypographyProps } from '../text/DeprecatedTypography';
import { createStyleSheet, useStyleSheet } from '../theme';
import type { HeadingSize } from '../tokens';
import { FullWidthImage } from './FullWidthImage';
import type { MarkdownNode } from './markdownTree';
import { openTextLink } from './openTextLink';

type RenderRule = (
  node: MarkdownNode,
  children: ReactNode[],
  onLinkPress?: (address: string) => void,
) => ReactNode;

const heading =
  (size: HeadingSize): RenderRule =>
  ({ content }) => (
    <DeprecatedHeading role="heading" size={size} color="g500">
      {`${content}\n`}
      <DeprecatedTypography style={styles.lastLine} />
    </DeprecatedHeading>
  );

const headings: Record<string, RenderRule> = {
  '#': heading('xl'),
  '##': heading('l'),
  '###': heading('m'),
  '####': heading('s'),
  '#####': heading('xs'),
};

const text: RenderRule = (node, children) => {
  const content = node.content.trim();
  // The parser misses some headings, for example those after a non-breaking space.
  const [marker = '', ...words] = content.split(' ');
  const asHeading = marker.startsWith('#') ? headings[marker] : undefined;
  if (asHeading) return asHeading({ ...node, content: words.join(' ') }, children);
  return (
    <DeprecatedTypography
      size="l"
      color="g500"
      semibold={node.isStrong}
      style={node.isStruck && styles.struck}
    >
      {content}
    </DeprecatedTypography>
  );
};

const lineBreak: RenderRule = () => <DeprecatedTypography>{'\n'}</DeprecatedTypography>;

const link: RenderRule = ({ attributes: { href = '' } }, [child], onLinkPress = openTextLink) => {
  if (!isValidElement<DeprecatedTypographyProps>(child)) return child;
  // Semibold for people who can't see the colour.
  const look = { color: 'veltoBrand', semibold: true } as const;
  return <> {cloneElement(child, { ...look, onPress: () => onLinkPress(href) })}</>;
};

/** Links inside texts can be pressed anyway. A linked picture is outside them, so it needs this. */
const pictureLink: RenderRule = ({ attributes: { href = '' } }, children, onLinkPress = openTextLink) => (
  <Pressable role="link" onPress={() => onLinkPress(href)}>
    {children}
  </Pressable>
);

type BlockProps = { look: 'paragraph' | 'row' | 'quote'; children: ReactNode };
const Block = ({ look, children }: BlockProps) => <View style={useStyleSheet(sheet)[look]}>{children}</View>;

const block: RenderRule = (_node, children) => <View>{children}</View>;
const cell: RenderRule = (_node, children) => <View style={styles.cell}>{children}</View>;

export const renderRules: Record<string, RenderRule> = {
  textgroup: (_node, children) => (
    <Block look="paragraph">
      <DeprecatedTypography size="l" color="g500">
        {children}
      </DeprecatedTypography>
    </Block>
  ),
  paragraph: (_node, children) => <Block look="paragraph">{children}</Block>,
  text,
  space: () => ' ',
  hardbreak: lineBreak,
  softbreak: lineBreak,
  heading1: heading('xl'),
  heading2: heading('l'),
  heading3: heading('m'),
  heading4: heading('s'),
  heading5: heading('xs'),
  heading6: (node, children) => text({ ...node, content: `###### ${node.content}` }, children),
  hr: () => (
    <Block look="paragraph">
      <Divider />
    </Block>
  ),
  code_inline: text,
  code_block: text,
  fence: text,
  link,
  blocklink: pictureLink,
  image: ({ attributes: { src = '' }, content }) => (
    <View style={styles.picture}>
      <FullWidthImage src={src} alt={content} />
    </View>
  ),
  bullet_list: block,
  ordered_list: block,
  list_item: ({ marker }, children) => (
    <Block look="row">
      <DeprecatedTypography size="l" color="g500">
        {marker}
      </DeprecatedTypography>
      <View style={styles.cell}>{children}</View>
    </Block>
  ),
  blockquote: (_node, children) => <Block look="quote">{children}</Block>,
  table: block,
  thead: block,
  tbody: block,
  tr: (_node, children) => <Block look="row">{children}</Block>,
  th: cell,
  td: cell,
};

const styles = StyleSheet.create({
  picture: { marginBottom: 15 },
  // Browsers only draw an empty last line if it contains something that takes up space.
  lastLine: { paddingLeft: 1 },
  struck: { textDecorationLine: 'line-through' },
  cell: { flex: 1 },
});
const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  paragraph: { marginBottom: spaces[4] },
  row: { flexDirection: 'row', gap: spaces[2] },
  quote: { paddingLeft: spaces[4], borderLeftWidth: 2, borderLeftColor: colors.g300 },
}));
