import { memo } from 'react';
import { View } from 'react-native';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { trackHomeInformationClicked } from '../trackers';
import { type TileInfo, tilePayload, TileSmallDefault, TileWideDefault } from './Tiles';

const { MARKDOWN_BOTTOMSHEET, TOLM_SCREEN } = SCREENS.ROOT;

const templates: Partial<Record<string, typeof TileSmallDefault>> = {
  SMALL_CARD_DEFAULT: TileSmallDefault,
  WIDE_CARD_DEFAULT: TileWideDefault,
};

type TilesBlockProps = {
  tiles: TileInfo[];
  /** The block is the start of a white area with round corners. */
  withBorder: boolean;
};

/** Tiles with useful information about the service. */
export const TilesBlock = memo(function TilesBlock({ tiles, withBorder }: TilesBlockProps) {
  const styles = useStyleSheet(sheet);
  const { navigate } = useVeltoNavigation();
  const open = (tile: TileInfo) => {
    trackHomeInformationClicked(tilePayload(tile));
    if (tile.contentMarkdown === undefined) navigate(TOLM_SCREEN, { fromSection: 'how_velto_works' });
    else navigate(MARKDOWN_BOTTOMSHEET, { content: [tile.contentMarkdown ?? ''] });
  };
  /** Opens all texts as consecutive pages. */
  const openAll = () => {
    const content = tiles.flatMap(({ contentMarkdown }) => contentMarkdown ?? []);
    if (content.length > 0) navigate(MARKDOWN_BOTTOMSHEET, { content });
  };
  return (
    <View style={[styles.block, withBorder && styles.border]}>
      {tiles.map((tile) => {
        const isAboutAll = tile.id === 'HOW_VELTO_WORKS';
        const Tile = isAboutAll ? TileSmallDefault : templates[tile.template ?? ''];
        return (
          Tile && (
            <Tile
              key={tile.id}
              tile={tile}
              style={styles.tile}
              onPress={isAboutAll ? openAll : () => open(tile)}
            />
          )
        );
      })}
    </View>
  );
});

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  block: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingTop: spaces[10],
    paddingHorizontal: spaces[3],
    backgroundColor: colors.g100,
  },
  border: { borderTopLeftRadius: radii.xxl, borderTopRightRadius: radii.xxl },
  tile: { padding: 6 },
}));
