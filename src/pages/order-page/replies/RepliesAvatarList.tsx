import { useStore } from 'jotai';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { AvatarList } from '../block/AvatarList';
import { useOrderFlatListContext } from '../block/OrderFlatListContext';
import { getMapAtomNullable } from '../store/atoms';
import { useContextAtomValue, useOrderDataContext } from '../store/context';

const MAX_FACES = 8;

/** Shown instead of the replies while they are collapsed. */
export function RepliesAvatarList() {
  const styles = useStyleSheet(sheet);
  const store = useStore();
  const count = useOrderFlatListContext(({ replies }) => replies.counterValue);
  const profileIds = useContextAtomValue(({ lists }) => lists.repliesWithWriting);
  // A specialist's first record never changes, so there is no need to subscribe to it.
  const profiles = useOrderDataContext((data) => data.profiles.main);
  const avatars = profileIds.map((profileId) => getMapAtomNullable(store, profiles, profileId)?.avatar);
  return <AvatarList maxCount={MAX_FACES} count={count} avatars={avatars} style={styles.row} />;
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({ row: { marginBottom: spaces[12] } }));
