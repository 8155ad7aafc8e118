export { createFeedbackAboutAppStack } from './createFeedbackAboutAppStack';
export { FeedbackAboutApp } from './FeedbackAboutApp';
