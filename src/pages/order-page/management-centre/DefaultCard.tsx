import { memo } from 'react';
import { View } from 'react-native';
import Animated, { FadeInRight, FadeOutLeft, LinearTransition } from 'react-native-reanimated';
import { useQueue } from '@core/hooks';
import { bindShortWords } from '@core/russian';
import {
  Avatar,
  type ColorToken,
  createStyleSheet,
  Icon16EyeOpen,
  Icon24Bookmark,
  Icon24EyeOff,
  Icon24FiZap,
  Icon24Search,
  Typography,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { useContextMapAtomValue } from '../store/context';
import { ANIMATION_DURATION } from './constants';
import type { AdviceRecord } from './managementCenter';
import { viewsText } from './viewsText';

export type Viewers = {
  viewedPrigsIds: readonly string[];
  viewsCountDuringBoost: number | null;
  /** The viewers disappear together with the card, not separately. */
  isClosing: boolean;
};

/** A piece of the server's advice. */
export const DefaultCard = memo(function DefaultCard({
  advice,
  ...viewers
}: Viewers & { advice: AdviceRecord }) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.card}>
      <IconWithContainer iconType={advice.iconType ?? ''} {...viewers} />
      <Typography role="heading" font="HeadingS" color="g100" style={styles.title}>
        {bindShortWords(advice.title ?? '')}
      </Typography>
      <Typography font="BodyM" color="g100" numberOfLines={10}>
        {bindShortWords(advice.description ?? '')}
      </Typography>
    </View>
  );
});

const icons: Partial<Record<string, [Icon: typeof Icon24Search, color: ColorToken]>> = {
  EYE_CLOSED: [Icon24EyeOff, 'error500'],
  EYE_OFF: [Icon24EyeOff, 'error500'],
  SEARCH: [Icon24Search, 'success500'],
  BOOKMARK: [Icon24Bookmark, 'warning500'],
  LIGHTNING: [Icon24FiZap, 'warning500'],
};

function IconWithContainer({ iconType, ...viewers }: Viewers & { iconType: string }) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const [Icon, color] = icons[iconType] ?? [];
  const showsViewers =
    iconType === 'PREP_LIST' || (iconType === 'LIGHTNING' && viewers.viewedPrigsIds.length > 0);
  if (!showsViewers && !Icon) return <View style={styles.noIcon} />;
  return (
    <View style={styles.icon}>
      {showsViewers ? (
        <ViewerList {...viewers} />
      ) : (
        Icon && <Icon width={48} height={48} color={colors[color!]} />
      )}
    </View>
  );
}

const maxCount = 3;
const moving = LinearTransition.duration(ANIMATION_DURATION);

/** The latest specialists to view the order, and how many there are. */
function ViewerList({ viewedPrigsIds, viewsCountDuringBoost, isClosing }: Viewers) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { queue } = useQueue({
    items: viewedPrigsIds,
    compareFunc: (id) => id,
    interval: 450,
    skipInitial: true,
    saveOrder: true,
  });
  const gained = viewsCountDuringBoost ?? 0;
  return (
    <View style={styles.viewers}>
      {queue.slice(-maxCount).map((id) => (
        <ViewerAvatar key={id} profileId={id} exiting={isClosing ? undefined : leaving} />
      ))}
      <Animated.View
        key="counter"
        layout={moving}
        aria-label={viewsText(viewedPrigsIds.length) + (gained > 0 ? ` (+${gained})` : '')}
        style={styles.counter}
      >
        <Icon16EyeOpen color={colors.g200} />
        <Typography font="BodyM" color="g200">
          {viewedPrigsIds.length}
        </Typography>
        {gained > 0 && (
          <Typography font="BodyM" color="warning500">
            {`(+${gained})`}
          </Typography>
        )}
      </Animated.View>
    </View>
  );
}

const appearing = FadeInRight.duration(ANIMATION_DURATION);
const leaving = FadeOutLeft.duration(ANIMATION_DURATION);

function ViewerAvatar({ profileId, exiting }: { profileId: string; exiting: typeof leaving | undefined }) {
  const styles = useStyleSheet(sheet);
  const { avatar } = useContextMapAtomValue(({ profiles }) => profiles.main, profileId);
  return (
    <Animated.View entering={appearing} exiting={exiting} layout={moving} style={styles.viewer}>
      <Avatar size="s" circled img={{ uri: avatar }} />
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  card: { paddingHorizontal: spaces[6], paddingBottom: spaces[5] },
  title: { marginBottom: spaces[2] },
  noIcon: { height: spaces[5] },
  icon: { height: 96, alignItems: 'center', justifyContent: 'center' },
  viewers: { flexDirection: 'row', alignItems: 'center' },
  viewer: { zIndex: 1, marginRight: -4, borderWidth: 2, borderColor: colors.g500, borderRadius: 100 },
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 7,
    paddingHorizontal: 10,
    borderWidth: 2,
    borderColor: colors.g500,
    borderRadius: 45,
    backgroundColor: 'rgba(51, 51, 51, 1)',
  },
}));
