import { useState } from 'react';
import { interpolate, makeMutable } from 'react-native-reanimated';
import { type BottomSheetAnimationHandlers, useSheetFollower } from '../card/useBottomSheetAnimation';
import { ACTION_GROUP_HEIGHT } from '../constants';
import { cancelAll, move } from '../move';

export type ActionGroupAnimationHandlers = ReturnType<typeof useActionGroupAnimation>;

/** The row of actions, which comes from below the window. */
export function useActionGroupAnimation() {
  /** How far below its place it is. */
  const [translate] = useState(() => makeMutable(ACTION_GROUP_HEIGHT));
  return {
    translate,
    resetToInitialValue: () => translate.set(ACTION_GROUP_HEIGHT),
    expandToFullHeight: () => move('useActionGroupAnimation expandToFullHeight', translate, 0),
    shrinkToMinHeight: () =>
      move('useActionGroupAnimation shrinkToMinHeight', translate, ACTION_GROUP_HEIGHT),
    cancelAllAnimation: () => cancelAll(translate),
  };
}

/** Lets the actions sink with the sheet that somebody drags down. */
export function useActionGroupFollowingSheet(
  { translate }: ActionGroupAnimationHandlers,
  sheet: BottomSheetAnimationHandlers,
): void {
  useSheetFollower(sheet, (height, maxHeight) => {
    'worklet';
    translate.set(interpolate(height, [0, maxHeight], [ACTION_GROUP_HEIGHT / 2, 0], 'clamp'));
  });
}
