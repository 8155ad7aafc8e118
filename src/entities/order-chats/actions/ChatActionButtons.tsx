import { ScrollView, View } from 'react-native';
import { useDebounce, useTakesTaps } from '@core/hooks';
import { Button, createStyleSheet, Divider, Skeleton, useStyleSheet } from '@libs/uikit-rn';
import { type ChatAction, checkActionsEndScenario } from './allowedActions';

type Props = {
  actions: ChatAction[];
  isBusy?: boolean;
  /** Another action is in progress, perhaps started from a menu. */
  isDisabled?: boolean;
  onPress: (action: ChatAction) => void;
};

/** The row of buttons between a chat's messages and its input. */
export function ChatActionButtons({ actions, isBusy = false, isDisabled = false, onPress }: Props) {
  const styles = useStyleSheet(sheet);
  const isLastQuestion = checkActionsEndScenario(actions);
  const ids = actions.map(({ _id }) => _id).join();
  // A second tap may still be meant for the button that was here before.
  const hasJustChanged = useDebounce(ids, 1000) !== ids;
  const takesTaps = useTakesTaps(); // the reply that opened the chat may have been in the same place
  return (
    <View
      collapsable={false} // otherwise, phones would build the buttons again when they start to take taps
      pointerEvents={takesTaps ? 'auto' : 'none'}
      style={styles.strip}
    >
      <Divider />
      <ScrollView
        horizontal
        // Disabled buttons can't be focused, so this is the only way to scroll to them with the keyboard.
        tabIndex={actions.length > 0 ? 0 : undefined}
        scrollEnabled={!isLastQuestion}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.buttons, isLastQuestion && styles.wide, isBusy && styles.busy]}
      >
        {actions.map((action) => (
          <Button
            key={action._id}
            color="g500"
            size="s"
            disabled={isBusy || isDisabled || hasJustChanged}
            style={isLastQuestion && styles.half}
            fullWidth={isLastQuestion}
            onPress={() => onPress(action)}
          >
            {action.name}
          </Button>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * As high as the buttons that replace it. Otherwise they would push up the list and cover the end of the last
 * message.
 */
export function ChatActionsSkeleton() {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.strip}>
      <Divider />
      <View style={styles.skeletons}>
        <Skeleton style={[styles.skeleton, styles.halfWide]} />
        <Skeleton style={[styles.skeleton, styles.rest]} />
      </View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { radii, spaces } }) => ({
  strip: { width: '100%' },
  buttons: { gap: spaces[2], paddingHorizontal: 20, paddingVertical: spaces[2] },
  wide: { width: '100%' },
  half: { flex: 1 },
  busy: { opacity: 0.5 },
  skeletons: { flexDirection: 'row', gap: spaces[4], paddingHorizontal: 20, paddingVertical: spaces[2] },
  skeleton: { height: 40, borderRadius: radii.s },
  halfWide: { width: '50%' },
  rest: { flex: 1 },
}));
