import type { ViewProps } from 'react-native';
import feedbackPicture from '../pictures/feedback.png';
import formerAppPicture from '../pictures/formerApp.png';
import { trackBackToZozBannerShown, trackFeedbackBannerShown } from '../trackers';
import { SingleWideTileCardBlock } from './SingleWideTileCardBlock';

type BannerProps = ViewProps & { onPress: () => void };

const formerAppSize = { width: 124, height: 114 };
const feedbackSize = { width: 88, height: 112 };

/** Lets the customer return to the previous app. */
export const BackToZozBlock = (props: BannerProps & { title: string; description: string }) => (
  <SingleWideTileCardBlock
    {...props}
    imageSource={formerAppPicture}
    imageSize={formerAppSize}
    hasBottomSpacing={false}
    onVisible={trackBackToZozBannerShown}
  />
);

export const FeedbackBlock = (props: BannerProps) => (
  <SingleWideTileCardBlock
    {...props}
    title="Как вам приложение?"
    description="Каждый отзыв помогает сделать его лучше"
    imageSource={feedbackPicture}
    imageSize={feedbackSize}
    hasBottomSpacing
    onVisible={trackFeedbackBannerShown}
  />
);
