import { useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
  useWindowDimensions,
} from 'react-native';
import { measure, useAnimatedRef, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { useBool, usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
import { useWindowInsets } from '@libs/uikit-rn';
import type { AnswerRef } from './blocks/Answer';
import type { SummaryValidationError } from './data/summary';
import { DEFAULT_ACTIVE_CREATE_BUTTON_HEIGHT } from './layout';

/** Only iOS reports when a list has finished scrolling to a position. */
const SCROLL_TIME = Platform.OS === 'ios' ? null : 500;

type Options = {
  errors: readonly SummaryValidationError[];
  errorsShown: boolean;
  domain: WizardDomainsEnum;
};

/** Scrolls to the first missing answer, and reports when it can be highlighted. */
export function useScrollToInvalidAnswers({ errors, errorsShown, domain }: Options) {
  const { height: windowHeight } = useWindowDimensions();
  const { bottom: bar } = useWindowInsets();
  const scrollRef = useAnimatedRef<ScrollView>();
  const scrollPageY = useSharedValue(0);
  const offset = useRef(0);
  const answerRefs = useRef(new Map<number, AnswerRef>());
  const scrolling = useRef<ReturnType<typeof setTimeout> | true>(undefined);
  const [firstInvalidAnswerVisible, showMarks, hideMarks] = useBool(false);

  const registerAnswerRef = usePersistCallback((slideId: number, ref: AnswerRef | null) => {
    if (ref) answerRefs.current.set(slideId, ref);
    else answerRefs.current.delete(slideId);
  });

  const logMeasuring = usePersistCallback((message: string) =>
    logger.error(
      { error: message, tags: ['#summary'], event: { action: 'measureScroll' }, msgData: { domain } },
      'scrollRefMeasure',
    ),
  );
  const measureScroll = usePersistCallback(() =>
    scheduleOnUI(() => {
      'worklet';
      try {
        const place = measure(scrollRef);
        if (place) scrollPageY.set(place.pageY);
      } catch (error) {
        scheduleOnRN(logMeasuring, String(error));
      }
    }),
  );

  const handleScroll = usePersistCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
  });
  const handleMomentumEnd = usePersistCallback(() => {
    if (scrolling.current === undefined) return;
    scrolling.current = undefined;
    showMarks();
  });
  /** `distance` is the answer's distance from the top of the list. */
  const scrollBy = usePersistCallback((distance: number) => {
    scrollRef.current?.scrollTo({ y: offset.current + distance, animated: true });
    scrolling.current = SCROLL_TIME === null ? true : setTimeout(handleMomentumEnd, SCROLL_TIME);
  });

  const search = usePersistCallback(() => {
    const slideId = errors[0]?.slideId;
    const answerRef = slideId ? answerRefs.current.get(slideId) : undefined;
    if (!answerRef) return;
    const bottom = windowHeight - bar - DEFAULT_ACTIVE_CREATE_BUTTON_HEIGHT;
    scheduleOnUI(() => {
      'worklet';
      const answer = measure(answerRef);
      if (!answer) return;
      const top = scrollPageY.get();
      if (answer.pageY >= top && answer.pageY + answer.height <= bottom) scheduleOnRN(showMarks);
      else scheduleOnRN(scrollBy, answer.pageY - top);
    });
  });
  useEffect(() => {
    if (!errorsShown) return;
    search();
    return () => {
      if (scrolling.current !== true) clearTimeout(scrolling.current);
      scrolling.current = undefined;
      hideMarks();
    };
  }, [errorsShown, search, hideMarks]);

  return {
    scrollRef,
    firstInvalidAnswerVisible,
    registerAnswerRef,
    measureScroll,
    handleScroll,
    handleMomentumEnd,
  };
}
