import { useEffect, useState } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import { useActionGroupAnimation } from './actions/useActionGroupAnimation';
import { useBottomSheetAnimation } from './card/useBottomSheetAnimation';
import { useCardAnimation } from './card/useCardAnimation';
import type { SmallCardHandlers } from './small-card/useSmallCardAnimation';

type Options = { smallCardHandlers: SmallCardHandlers; track: (event: string) => void };

/** Expands the pill into the card, and closes it. However an animation ends, the pill is visible after closing. */
export function useChoreography({ smallCardHandlers: pill, track }: Options) {
  const [phase, setPhase] = useState<'closed' | 'open' | 'closing'>('closed');
  const [cardHeight] = useState(() => makeMutable(0));
  const sheet = useBottomSheetAnimation({ cardHeight, smallCardHandlers: pill });
  const card = useCardAnimation({ bottomSheetAnimation: sheet, cardHeight, smallCardWidth: pill.width });
  const actionGroup = useActionGroupAnimation();

  const cancelAllAnimation = () => {
    for (const each of [sheet, card, actionGroup, pill]) each.cancelAllAnimation();
  };

  const expandToFullHeight = async () => {
    if (sheet.isAnimationRunning()) return; // closing started just as the full width was reached
    await Promise.all([
      sheet.expandToFullHeight(),
      card.expandToFullHeight(),
      actionGroup.expandToFullHeight(),
    ]);
  };

  const open = async () => {
    track('order_management_center_clicked');
    cancelAllAnimation();
    pill.setAnimationRunning(true);
    card.resetValues();
    sheet.resetValues();
    actionGroup.resetToInitialValue();
    setPhase('open');
    try {
      await Promise.all([sheet.expandToFullWidth(), card.expandToFullWidth(), pill.hide()]);
      if (!sheet.isAnimationRunning()) pill.setAnimationRunning(false);
      await expandToFullHeight();
    } catch {
      // Closing or a finger continues from here.
      if (!sheet.isAnimationRunning()) pill.setAnimationRunning(false);
    }
  };

  /** Resolves to false if it is already closing. */
  const close = usePersistCallback(async (): Promise<boolean> => {
    if (sheet.isAnimationRunning()) return false;
    track('order_management_center_closed');
    cancelAllAnimation();
    sheet.setAnimationRunning(true);
    pill.setAnimationRunning(true);
    setPhase('closing');
    try {
      await Promise.all([
        sheet.shrinkToMinHeight(),
        card.shrinkToMinHeight(),
        actionGroup.shrinkToMinHeight(),
      ]);
      await Promise.all([pill.show(), sheet.shrinkToMinWidth(), card.shrinkToMinWidth()]);
    } catch {
      pill.show().catch(() => {});
    }
    sheet.setAnimationRunning(false);
    pill.setAnimationRunning(false);
    setPhase('closed');
    return true;
  });

  const followWindow = usePersistCallback(() => {
    if (phase !== 'open') return;
    // This also continues an opening that it has interrupted.
    Promise.all([sheet.expandToFullWidth(), card.expandToFullWidth()])
      .then(expandToFullHeight)
      .catch(() => {});
  });
  useEffect(followWindow, [followWindow, sheet.fullWidth]);

  return {
    isOpen: phase !== 'closed',
    isClosing: phase === 'closing',
    cardHeight,
    bottomSheetAnimation: sheet,
    cardAnimation: card,
    actionGroupAnimation: actionGroup,
    onOutgrow: usePersistCallback(() => {
      Promise.all([sheet.expandToFullHeight(), card.expandToFullHeight()]).catch(() => {});
    }),
    close,
    onPillPress: usePersistCallback(() => {
      if (pill.isAnimationRunning()) return;
      // Under the open card, it can only be reached with the keyboard.
      void (phase === 'closed' ? open() : close());
    }),
  };
}
