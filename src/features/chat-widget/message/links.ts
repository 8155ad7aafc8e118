import { LinkifyIt } from 'linkify-it';

export type TextPart = { text: string; url?: string };

let linkify: LinkifyIt | undefined;

/** Most messages contain no links, and the link parser is slow to set up. */
const mayHoldLink = (text: string) => /\S[.@:]\S/.test(text);

/** Splits a text at its web and email addresses. */
export function findLinks(text: string): TextPart[] {
  if (!mayHoldLink(text)) return [{ text }];
  linkify ??= new LinkifyIt({ fuzzyLink: true });
  const parts: TextPart[] = [];
  let end = 0;
  for (const { index, lastIndex, url } of linkify.match(text) ?? []) {
    if (index > end) parts.push({ text: text.slice(end, index) });
    parts.push({ text: text.slice(index, lastIndex), url });
    end = lastIndex;
  }
  if (end < text.length) parts.push({ text: text.slice(end) });
  return parts;
}
