import { memo } from 'react';
import { ScrollView } from 'react-native';
import { Chip, createStyleSheet, Icon24DraftFilled, useStyleSheet, useTheme } from '@libs/uikit-rn';
import type { Draft } from './useDrafts';

type DraftListProps = { drafts: Draft[]; onDraftPressed: (draft: Draft) => void };

/** Unfinished orders that the customer can continue. */
export const DraftList = memo(function DraftList({ drafts, onDraftPressed }: DraftListProps) {
  const styles = useStyleSheet(sheet);
  const { g400 } = useTheme().colors;
  if (drafts.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      testID="tolm_drafts_scroll"
      style={styles.list}
      contentContainerStyle={styles.row}
    >
      {drafts.map((draft) => (
        <Chip
          key={draft.sessionId}
          chipMode="GrayMode"
          testID={`draft_chip_${draft.sessionId}`}
          leading={<Icon24DraftFilled width={16} height={16} color={g400} />}
          onPress={() => onDraftPressed(draft)}
        >
          {draft.title}
        </Chip>
      ))}
    </ScrollView>
  );
});

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  list: { flexGrow: 0, flexShrink: 0 },
  row: {
    gap: spaces[3],
    paddingHorizontal: grids.containerHorizontalContent,
    paddingBottom: grids.containerVerticalContent + spaces[2], // the widget ends this far below the keyboard's edge
  },
}));
