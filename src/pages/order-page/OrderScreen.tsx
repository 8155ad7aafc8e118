import { createStore, Provider } from 'jotai';
import { useEffect, useState } from 'react';
import { OrderDataContextWrapper, type OrderRoute } from '@entities/order-store';
import {
  rootScreenOptions,
  type ScreenProps,
  SCREENS,
  useScreenTransition,
  useVeltoRoute,
} from '@libs/navigation';
import { useStatusBarStyle } from '@libs/uikit-rn';
import { OrderScreenContextWrapper } from '@widgets/order-card';
import { OrderScreenSharedWrapperContent } from './OrderScreenContent';

const { DETAIL, DETAIL_NEW } = SCREENS.ORDER;

export type OrderScreenParams = {
  orderId: string;
  /** Of the questionnaire that the order was made in. */
  wizardSessionId?: string | null;
  /** As the screen before knows them. */
  title?: string;
  titleHeight?: number;
  viewsCount?: number;
  repliesCount?: number;
  /** Whom a link warns of. */
  bannedSpecId?: string;
  /** False keeps the screen from closing into the order's card. */
  animationEnabled?: boolean;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ORDER.DETAIL]: OrderScreenParams;
    [SCREENS.ORDER.DETAIL_NEW]: OrderScreenParams;
    [SCREENS.ORDER.DETAIL_NO_SHARED_ELEMENT]: OrderScreenParams;
  }
}

/** A new order appears in place of its summary. Later on, its screen leaves like any other. */
const APPEARED_AFTER = 2000;
const { cardStyleInterpolator } = rootScreenOptions();

/** An order, live: who sees it, who writes, and what can be done about that. */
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
