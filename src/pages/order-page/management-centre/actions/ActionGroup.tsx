import { memo } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useTakesTaps } from '@core/hooks';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import type { ActionRecord } from '../managementCenter';
import { Action } from './Action';
import type { ActionGroupAnimationHandlers } from './useActionGroupAnimation';

type ActionGroupProps = Pick<ActionGroupAnimationHandlers, 'translate'> & {
  actions: readonly ActionRecord[];
  onPress: (action: ActionRecord) => void;
};

/** The actions available for the order. */
export const ActionGroup = memo(function ActionGroup({ actions, translate, onPress }: ActionGroupProps) {
  const styles = useStyleSheet(sheet);
  const takesTaps = useTakesTaps(); // the pill was in the same place
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: translate.get() }] }));
  return (
    <Animated.View pointerEvents={takesTaps ? 'auto' : 'none'} style={[styles.row, place]}>
      {actions.map((action) => (
        <Action
          key={action.type}
          type={action.type}
          enabled={!('enabled' in action) || action.enabled === true}
          viewType={('viewType' in action && action.viewType) || ''}
          onPress={() => onPress(action)}
        />
      ))}
    </Animated.View>
  );
});

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    paddingTop: spaces[6],
    paddingHorizontal: spaces[4],
  },
}));
