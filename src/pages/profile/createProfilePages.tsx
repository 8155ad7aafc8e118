import { bottomSheetOptions, type RootNavigator, SCREENS } from '@libs/navigation';
import { createProfileAboutYourselfStack } from './about/createProfileAboutYourselfStack';
import { createProfileGeoStack } from './geo/createProfileGeoStack';
import { createProfileInfoListStack } from './information/createProfileInfoListStack';
import {
  createProfileMediaGalleryStack,
  createProfileMediaStack,
  createProfileReviewGalleryStack,
} from './media/createMediaStacks';
import {
  createProfileServicePriceStack,
  createProfileServicesPriceListStack,
} from './prices/createPriceStacks';
import { Profile } from './Profile';
import { createComplainAboutReviewStack } from './reviews/complaint/createComplainAboutReviewStack';
import { createProfileReviewsListStack } from './reviews/createProfileReviewsListStack';

const createProfileMainStack = (Stack: RootNavigator) => (
  <Stack.Screen name={SCREENS.PROFILE.MAIN} getComponent={() => Profile} options={bottomSheetOptions} />
);

/** A specialist's profile, and the sheets that it opens. */
export const createProfilePages = (Stack: RootNavigator) => (
  <>
    {createProfileMainStack(Stack)}
    {createProfileAboutYourselfStack(Stack)}
    {createProfileInfoListStack(Stack)}
    {createProfileMediaStack(Stack)}
    {createProfileMediaGalleryStack(Stack)}
    {createProfileReviewGalleryStack(Stack)}
    {createProfileReviewsListStack(Stack)}
    {createComplainAboutReviewStack(Stack)}
    {createProfileServicesPriceListStack(Stack)}
    {createProfileServicePriceStack(Stack)}
    {createProfileGeoStack(Stack)}
  </>
);
