import { type RootNavigator, SCREENS, subScreenOptions } from '@libs/navigation';
import { FeedbackAboutApp } from './FeedbackAboutApp';

export const createFeedbackAboutAppStack = (Stack: RootNavigator) => (
  <Stack.Screen
    name={SCREENS.ROOT.FEEDBACK_ABOUT_APP}
    getComponent={() => FeedbackAboutApp}
    options={subScreenOptions({ scaleInterpolationOptions: { isPreviousStackable: true } })}
  />
);
