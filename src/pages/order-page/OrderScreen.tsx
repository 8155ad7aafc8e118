import { createStore, Provider } from 'jotai';
import { useEffect, useState } from 'react';
import {
  rootScreenOptions,
  type ScreenProps,
  SCREENS,
  useScreenTransition,
  useVeltoRoute,
} from '@libs/navigation';
import { useStatusBarStyle } from '@libs/uikit-rn';
import { OrderScreenSharedWrapperContent } from './OrderScreenContent';
import { OrderScreenContextWrapper } from './stage/OrderScreenContextWrapper';
import type { OrderRoute } from './store/orderData';
import { OrderDataContextWrapper } from './store/OrderDataContextWrapper';

const { DETAIL, DETAIL_NEW } = SCREENS.ORDER;

export type OrderScreenParams = {
  orderId: string;
  /** The questionnaire that the order was created with. */
  wizardSessionId?: string | null;
  /** What the previous screen already knows. */
  title?: string;
  titleHeight?: number;
  viewsCount?: number;
  repliesCount?: number;
  /** The blocked specialist that a link warns about. */
  bannedSpecId?: string;
  /** If false, the screen doesn't close into the order's card. */
  animationEnabled?: boolean;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ORDER.DETAIL]: OrderScreenParams;
    [SCREENS.ORDER.DETAIL_NEW]: OrderScreenParams;
    [SCREENS.ORDER.DETAIL_NO_SHARED_ELEMENT]: OrderScreenParams;
  }
}

/** A new order replaces its summary. After this time, its screen closes like any other. */
const APPEARED_AFTER = 2000;
const { cardStyleInterpolator } = rootScreenOptions();

/** An order, updated live: who sees it, who is writing, and what the customer can do. */
export function OrderScreen({ navigation }: ScreenProps<OrderRoute['routeName']>) {
  const { key, name, params } = useVeltoRoute<OrderRoute['routeName']>();
  const [store] = useState(createStore);
  const transition = useScreenTransition(key);
  useStatusBarStyle({ barStyle: 'light-content', backgroundColor: 'transparent' });
  useEffect(() => {
    if (name !== DETAIL_NEW) return;
    const timer = setTimeout(() => navigation.setOptions({ cardStyleInterpolator }), APPEARED_AFTER);
    return () => clearTimeout(timer);
  }, [name, navigation]);
  return (
    <Provider store={store}>
      <OrderDataContextWrapper routeName={name} routeKey={key} routeParams={params}>
        <OrderScreenContextWrapper
          routeName={name}
          routeParams={params}
          isSharedAnimationComplete={transition?.isComplete ?? true}
        >
          <OrderScreenSharedWrapperContent
            isSharedScreen={name === DETAIL}
            bannedSpecId={params.bannedSpecId}
          />
        </OrderScreenContextWrapper>
      </OrderDataContextWrapper>
    </Provider>
  );
}
