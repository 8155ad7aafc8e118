// What the host of the list gives to each of the three blocks.
import type { DerivedValue } from 'react-native-reanimated';
import type { SelectedSpecialistRouter } from '@entities/order-chats';

/** The line above the replies. */
export type RepliesStatusInfo = {
  statusText: string;
  /** Dots that move follow the text. */
  withDots?: boolean;
};

export type RepliesBlockSettings = {
  visible: boolean;
  minimized: boolean;
  withAnimation: boolean;
  /** Chats in which the specialist has written. */
  counterValue: number;
  statusInfo: RepliesStatusInfo;
  minHeight: DerivedValue<number>;
  onCardPress: (profileId: string) => void;
  /** The card of a specialist who writes is on the screen. */
  onTyping: (profileId: string) => void;
  onReplyShown: (profileId: string) => void;
  onShown: () => void;
  /** `machineryStatus` is the title of the suitable specialists at that moment. */
  onMinimizedClick: (machineryStatus: string) => void;
  setIsAppearanceAnimationFinished: (isFinished: boolean) => void;
};

/** Tells step by step how specialists are found. */
export type PrigsHeader = {
  title: string;
  /** Dots that move follow the title. */
  titleWithDots: boolean;
  statusDescription: string;
  withCounterValue: boolean;
  /** The specialists are shown under it. */
  itemsVisible: boolean;
};

export type PrigsAndListingBlockSettings = {
  /** Ids of specialists. */
  items: readonly string[];
  itemsVisible: boolean;
  /** How many specialists suit the order. */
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
  /** The order's chats have come. */
  isReplyFetched: boolean;
  router: SelectedSpecialistRouter;
};
