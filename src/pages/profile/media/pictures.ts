import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { nonNullable } from '@core/nonNullable';

/** A specialist's picture, in the form that the full-screen gallery needs. */
export type ProfileGalleryImage = {
  /** May lack the scheme. */
  urlOriginal: string;
  date?: string;
  tags?: string[];
  thumbnailSmall?: string;
  thumbnailLarge?: string;
};

/** A photo of the specialist's work. */
export type ProfileMediaItem = ProfileGalleryImage & { thumbnailSmall: string; date: string; tags: string[] };

type File = {
  created: { relativeDate: string | null } | null;
  services: readonly ({ name: string | null } | null)[] | null;
};
type Edges<Node> = readonly ({ node: Node | null } | null)[] | null | undefined;

export const nodesOf = <Node>(list: { edges: Edges<Node> } | null | undefined): Node[] =>
  (list?.edges ?? []).map((edge) => edge?.node).filter(nonNullable);

export const aMediaItem = (
  { created, services }: File,
  thumbnailSmall: string | null,
  urlOriginal: string | null,
): ProfileMediaItem => ({
  thumbnailSmall: thumbnailSmall ?? '',
  urlOriginal: urlOriginal ?? '',
  date: created?.relativeDate ?? '',
  tags: (services ?? []).flatMap((service) => service?.name ?? []),
});

/** Drops pictures without an address, and adjusts the initial index accordingly. */
export function findShownPictures(
  images: readonly { urlOriginal: string | null }[],
  currentImageIndex = 0,
): { shown: { url: string; place: number }[]; initialIndex: number } {
  const shown = images.flatMap(({ urlOriginal }, place) => {
    const url = resolveUrlWithoutProtocol(urlOriginal);
    return url ? [{ url, place }] : [];
  });
  const before = shown.filter(({ place }) => place < currentImageIndex).length;
  return { shown, initialIndex: Math.min(before, Math.max(shown.length - 1, 0)) };
}
