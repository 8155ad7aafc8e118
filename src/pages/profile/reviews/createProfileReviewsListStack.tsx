import { bottomSheetOptions, type RootNavigator, SCREENS } from '@libs/navigation';
import { ReviewsList } from './ReviewsList';

export const createProfileReviewsListStack = (Stack: RootNavigator) => (
  <Stack.Screen
    name={SCREENS.PROFILE.REVIEWS_LIST}
    getComponent={() => ReviewsList}
    options={bottomSheetOptions}
  />
);
