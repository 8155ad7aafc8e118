import { useStore } from 'jotai';
import { View } from 'react-native';
import {
  type ColorToken,
  createStyleSheet,
  Icon24Bookmark,
  Icon24EyeOff,
  Icon24FiZap,
  Icon24Search,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { getMapAtom } from '../../store/atoms';
import { useOrderDataContext } from '../../store/context';
import { AnimatedAvatarList } from './AnimatedAvatarList';

export type Viewers = {
  viewedPrigsIds: readonly string[];
  viewsCountDuringBoost: number | null;
  /** The viewers disappear together with the card, not separately. */
  isClosing: boolean;
};

const icons: Partial<Record<string, [Icon: typeof Icon24Search, color: ColorToken]>> = {
  EYE_CLOSED: [Icon24EyeOff, 'error500'],
  EYE_OFF: [Icon24EyeOff, 'error500'],
  SEARCH: [Icon24Search, 'success500'],
  BOOKMARK: [Icon24Bookmark, 'warning500'],
  LIGHTNING: [Icon24FiZap, 'warning500'],
};

/** The picture above a piece of advice: an icon, or the specialists who have viewed the order. */
export function IconWithContainer({ iconType, viewedPrigsIds, ...viewers }: Viewers & { iconType: string }) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const store = useStore();
  // A specialist's first record never changes, so there is no need to subscribe to it.
  const profiles = useOrderDataContext((data) => data.profiles.main);
  const [Icon, color] = icons[iconType] ?? [];
  if (iconType === 'PREP_LIST' || (iconType === 'LIGHTNING' && viewedPrigsIds.length > 0))
    return (
      <View style={styles.icon}>
        <AnimatedAvatarList
          items={viewedPrigsIds.map((id) => getMapAtom(store, profiles, id))}
          maxCount={3}
          boostCount={viewers.viewsCountDuringBoost ?? 0}
          isClosing={viewers.isClosing}
        />
      </View>
    );
  if (!Icon) return <View style={styles.noIcon} />;
  return (
    <View style={styles.icon}>
      <Icon width={48} height={48} color={colors[color!]} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  icon: { height: 96, alignItems: 'center', justifyContent: 'center' },
  noIcon: { height: spaces[5] },
}));
