import { StyleSheet } from 'react-native';
import Animated, { BounceIn, FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { Button, Counter, Icon24ChevronDown, TOKENS } from '@libs/uikit-rn';

type ScrollButtonProps = {
  /** The number of unread messages, or an empty string. */
  badge: string;
  hidden: boolean;
  onPress: () => void;
};

/** Returns to the newest message. */
export function ScrollButton({ badge, hidden, onPress }: ScrollButtonProps) {
  if (hidden) return null;
  return (
    <Animated.View
      entering={FadeInDown.duration(150)}
      exiting={FadeOutDown.duration(150)}
      style={styles.place}
    >
      <Button
        size="s"
        iconOnly
        color="g200"
        aria-label={badge ? `К новым сообщениям: ${badge}` : 'К последнему сообщению'}
        onPress={onPress}
        style={{ boxShadow: TOKENS.shadows.cardM }}
      >
        <Icon24ChevronDown color={TOKENS.colors.g500} />
      </Button>
      {badge !== '' && (
        <Animated.View entering={BounceIn} style={styles.badge}>
          <Counter isNew isInvert>
            {badge}
          </Counter>
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 20, bottom: 16 },
  badge: { position: 'absolute', top: -12, width: '100%', alignItems: 'center', pointerEvents: 'none' },
});
