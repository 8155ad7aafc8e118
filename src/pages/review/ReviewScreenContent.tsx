import { useEffect } from 'react';
import { Platform } from 'react-native';
import Animated from 'react-native-reanimated';
import { useRefetchFailed } from '@core/hooks';
import type { ReviewAuthLinkPayload, useReviewByHash } from '@entities/review';
import {
  createStyleSheet,
  KeyboardAwareScrollView,
  keyboardBarHeight,
  StickyKeyboardBar,
  TryAgain,
  useStyleSheet,
} from '@libs/uikit-rn';
import { fillForm, ReviewDataContext, selectRating } from './reviewForm';
import { ReviewScreenError } from './ReviewScreenError';
import { ReviewScreenFooter, useReviewScreenFooterHeight } from './ReviewScreenFooter';
import { INPUT_ACCESSORY_VIEW_ID, ReviewScreenForm } from './ReviewScreenForm';
import { ReviewScreenRateForm } from './ReviewScreenRateForm';
import { useReveal } from './useReveal';

const isIos = Platform.OS === 'ios';

type ReviewScreenContentProps = {
  linkPayload: ReviewAuthLinkPayload;
  /** The customer's existing review. */
  written: ReturnType<typeof useReviewByHash>;
};

/** The content below the header. */
export function ReviewScreenContent({ linkPayload, written }: ReviewScreenContentProps) {
  const styles = useStyleSheet(sheet);
  const { data: review, error, isFetching } = written;
  const refetchFailed = useRefetchFailed();
  const change = ReviewDataContext.useChange();
  const isFilled = ReviewDataContext.usePart((form) => form.isFilled);
  const isCurrent = review !== undefined && !isFetching && !error;
  useEffect(() => {
    if (isCurrent) change((form) => fillForm(form, review));
  }, [review, isCurrent, change]);

  const hasMark = ReviewDataContext.usePart(selectRating) !== undefined;
  const reveal = useReveal(hasMark);
  const footerHeight = useReviewScreenFooterHeight();

  if (error && !isFilled) {
    // A refused operation fails with the response's list of errors. Without a response, we don't know whether the
    // link is valid.
    if (Array.isArray(error)) return <ReviewScreenError linkPayload={linkPayload} error={error} />;
    return <TryAgain onPress={refetchFailed} />;
  }
  return (
    <>
      <KeyboardAwareScrollView
        footerOffset={footerHeight}
        keyboardBarOffset={isIos ? 0 : keyboardBarHeight}
        keyboardVerticalOffset={isIos ? 8 : 6}
        automaticallyAdjustContentInsets={false}
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}
        contentContainerStyle={styles.content}
      >
        <Animated.View style={reveal.stars}>
          <ReviewScreenRateForm />
        </Animated.View>
        {hasMark && (
          <Animated.View style={reveal.form}>
            <ReviewScreenForm />
          </Animated.View>
        )}
      </KeyboardAwareScrollView>
      {hasMark && (
        <Animated.View style={reveal.footer}>
          <ReviewScreenFooter linkPayload={linkPayload} />
        </Animated.View>
      )}
      <StickyKeyboardBar inputAccessoryViewID={INPUT_ACCESSORY_VIEW_ID} />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  scroller: { flex: 1 },
  content: {
    flexGrow: 1,
    paddingTop: grids.containerVerticalContent - 8,
    paddingBottom: grids.containerVerticalContent,
  },
}));
