import { Bubble, BubbleContent } from '@entities/profile';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { useProfileContext } from '../ProfileContext';
import { Albums } from './Albums';
import { Photos } from './Photos';

/** The specialist's photos and albums. */
export function MediaBlock() {
  const styles = useStyleSheet(sheet);
  const { photoFiles, albums } = useProfileContext().profile ?? {};
  const hasPhotos = Boolean(photoFiles?.edges?.length);
  const hasAlbums = Boolean(albums?.edges?.length);
  if (!hasPhotos && !hasAlbums) return null;
  return (
    <Bubble>
      {hasPhotos && (
        <BubbleContent showDivider={false} style={styles.strip}>
          <Photos />
        </BubbleContent>
      )}
      {hasAlbums && (
        <BubbleContent showDivider={hasPhotos} style={styles.strip}>
          <Albums />
        </BubbleContent>
      )}
    </Bubble>
  );
}

const sheet = createStyleSheet(() => ({
  /** Photos scroll beyond the edge of the screen. */
  strip: { paddingHorizontal: 0 },
}));
