// The settings that the list's screen provides to each of the three blocks.
import type { DerivedValue } from 'react-native-reanimated';
import type { SelectedSpecialistRouter } from '@entities/order-chats';

/** The line above the replies. */
export type RepliesStatusInfo = {
  statusText: string;
  /** Shows animated dots after the text. */
  withDots?: boolean;
};

export type RepliesBlockSettings = {
  visible: boolean;
  minimized: boolean;
  withAnimation: boolean;
  /** The number of chats in which the specialist has written. */
  counterValue: number;
  statusInfo: RepliesStatusInfo;
  minHeight: DerivedValue<number>;
  onCardPress: (profileId: string) => void;
  /** Called when the card of a specialist who is typing becomes visible. */
  onTyping: (profileId: string) => void;
  onReplyShown: (profileId: string) => void;
  onShown: () => void;
  /** `machineryStatus` is the current title of the suitable specialists. */
  onMinimizedClick: (machineryStatus: string) => void;
  setIsAppearanceAnimationFinished: (isFinished: boolean) => void;
};

/** Explains step by step how specialists are found. */
export type PrigsHeader = {
  title: string;
  /** Shows animated dots after the title. */
  titleWithDots: boolean;
  statusDescription: string;
  withCounterValue: boolean;
  /** Whether the specialists are shown below it. */
  itemsVisible: boolean;
};

export type PrigsAndListingBlockSettings = {
  /** Specialists' IDs. */
  items: readonly string[];
  itemsVisible: boolean;
  /** The number of suitable specialists. */
  counterValue: number;
  header: PrigsHeader & { counterValue: number; onTitleChangeWhileShown: (title: string) => void };
  isReady: boolean;
  onItemClick: (item: { profileId: string }, fromSection: string) => void;
  onShowMoreClick: () => void;
  minHeight: DerivedValue<number>;
  visible: boolean;
  minimized: boolean;
  onMinimizedClick: (machineryStatus: string) => void;
  withAnimation: boolean;
};

export type SelectedSpecialistBlockSettings = {
  orderId: string;
  minHeight: DerivedValue<number>;
  visible: boolean;
  appointedPrepId?: string;
  /** The order's chats have loaded. */
  isReplyFetched: boolean;
  router: SelectedSpecialistRouter;
};
