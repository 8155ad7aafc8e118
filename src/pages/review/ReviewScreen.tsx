import { useEffect, useLayoutEffect, useMemo } from 'react';
import { View } from 'react-native';
import { logger } from '@core/logger';
import { getReviewAuthLinkPayload, type ReviewAuthLinkPayload, useReviewByHash } from '@entities/review';
import { type SCREENS, useSafeAreaInsets, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, showToast, useStatusBarStyle, useStyleSheet } from '@libs/uikit-rn';
import { ReviewDataContext, startForm } from './reviewForm';
import { ReviewImpossible } from './ReviewImpossible';
import { ReviewScreenContent } from './ReviewScreenContent';
import { REVIEW_SCREEN_HEADER_HEIGHT, ReviewScreenHeader } from './ReviewScreenHeader';

type Route = typeof SCREENS.ORDER.REVIEW;

/** The customer's review of the chosen specialist: a new one, or an existing one to edit. */
export function ReviewScreen() {
  const styles = useStyleSheet(sheet);
  const { url } = useVeltoRoute<Route>().params;
  // Parse each link only once, because a bad one is logged every time.
  const link = useMemo(() => (url ? getReviewAuthLinkPayload(url) : null), [url]);
  useStatusBarStyle({ barStyle: 'dark-content' });
  useClosingByHeader();
  return <View style={styles.screen}>{link ? <Review link={link} /> : <BadLink />}</View>;
}

/** A swipe only closes the screen if it starts on the header. Below that, it scrolls the form. */
function useClosingByHeader() {
  const navigation = useVeltoNavigation();
  const { top } = useSafeAreaInsets();
  useLayoutEffect(
    () => navigation.setOptions({ gestureResponseDistance: REVIEW_SCREEN_HEADER_HEIGHT + top }),
    [navigation, top],
  );
}

function Review({ link }: { link: ReviewAuthLinkPayload }) {
  const { params } = useVeltoRoute<Route>();
  const written = useReviewByHash(link, { notifyOnChangeProps: ['data', 'error', 'isFetching'] });
  return (
    <ReviewDataContext.Provider initial={startForm(params, written.data)}>
      <ReviewScreenHeader profileId={link.profileId} />
      <ReviewScreenContent linkPayload={link} written={written} />
    </ReviewDataContext.Provider>
  );
}

const NO_ORDER = 'Не удалось найти заказ для оставления отзыва';

function BadLink() {
  useEffect(() => {
    logger.error({ tags: ['#review'], event: { action: 'render' } }, 'Failed to show ReviewScreen');
    showToast(NO_ORDER);
  }, []);
  return <ReviewImpossible title={NO_ORDER} />;
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
}));
