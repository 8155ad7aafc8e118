import { type RootNavigator, SCREENS, subScreenOptions } from '@libs/navigation';
import { SupportChatScreen } from './chat/SupportChatScreen';
import { STACKABLE_SCREEN_TOP_OFFSET, SupportDetailScreen } from './SupportDetailScreen';
import { SupportRootScreen } from './SupportRootScreen';

const { ROOT } = SCREENS;
const options = subScreenOptions();
const stackable = subScreenOptions({ scaleInterpolationOptions: { isPreviousStackable: true } });
const detail = subScreenOptions({
  scaleInterpolationOptions: { isPreviousStackable: true, screenTopOffset: STACKABLE_SCREEN_TOP_OFFSET },
});

/** Questions and answers, and the support chat. */
export const createSupportStack = (Stack: RootNavigator) => (
  <>
    <Stack.Screen name={ROOT.SUPPORT_ROOT_SCREEN} getComponent={() => SupportRootScreen} options={options} />
    <Stack.Screen
      name={ROOT.SUPPORT_ROOT_SCREEN_STACKABLE}
      getComponent={() => SupportRootScreen}
      options={stackable}
    />
    <Stack.Screen
      name={ROOT.SUPPORT_DETAIL_SCREEN}
      getComponent={() => SupportDetailScreen}
      options={detail}
    />
    <Stack.Screen name={ROOT.SUPPORT_CHAT_SCREEN} getComponent={() => SupportChatScreen} options={options} />
    <Stack.Screen
      name={ROOT.SUPPORT_CHAT_SCREEN_STACKABLE}
      getComponent={() => SupportChatScreen}
      options={stackable}
    />
  </>
);
