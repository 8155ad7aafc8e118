import { Platform } from 'react-native';
import { type RootNavigator, rootScreenOptions, SCREENS } from '@libs/navigation';
import { TOKENS } from '@libs/uikit-rn';
import { OrderSummary } from './nk/OrderSummary';
import { UKSummary } from './uk/UKSummary';

const roundTop = { borderTopLeftRadius: TOKENS.radius.xxl, borderTopRightRadius: TOKENS.radius.xxl };

/** On iOS, a summary behind another screen looks like a card. */
const summaryScreenParams = rootScreenOptions({
  gestureEnabled: true,
  unsafeHeader: true,
  detachPreviousScreen: false,
  customInterpolator: ({ next }) => (next && Platform.OS === 'ios' ? { cardStyle: roundTop } : {}),
});

/** The summaries of new and existing orders. */
export const createSummaryStack = (Stack: RootNavigator) => (
  <>
    <Stack.Screen name={SCREENS.SUMMARY.UK} getComponent={() => UKSummary} options={summaryScreenParams} />
    <Stack.Screen name={SCREENS.SUMMARY.NK} getComponent={() => OrderSummary} options={summaryScreenParams} />
  </>
);
