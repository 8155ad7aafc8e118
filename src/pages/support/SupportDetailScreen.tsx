import { View } from 'react-native';
import { SupportFooter } from '@entities/support';
import {
  openBackofficeApp,
  SCREENS,
  type SupportRootParams,
  useVeltoNavigation,
  useVeltoRoute,
} from '@libs/navigation';
import { createStyleSheet, DeprecatedHeading, MarkdownTypography, useStyleSheet } from '@libs/uikit-rn';
import { ScrollBody } from './ScrollBody';
import type { SupportTopic } from './SupportRootScreen';
import { trackOrderSupportChatClicked } from './trackers';

const { SUPPORT_CHAT_SCREEN, SUPPORT_CHAT_SCREEN_STACKABLE, SUPPORT_DETAIL_SCREEN } = SCREENS.ROOT;

type SupportDetailParams = SupportRootParams & SupportTopic;

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SUPPORT_DETAIL_SCREEN]: SupportDetailParams;
  }
}

/** How much of the list of questions remains visible above an answer. */
export const STACKABLE_SCREEN_TOP_OFFSET = 12;

/** The answer to one of the questions. */
export function SupportDetailScreen() {
  const styles = useStyleSheet(sheet);
  const { params } = useVeltoRoute<typeof SUPPORT_DETAIL_SCREEN>();
  const { title, content, actions, intercomOrderId, isChatStackable, fromSection } = params;
  const navigation = useVeltoNavigation();
  const openChat = () => {
    trackOrderSupportChatClicked({
      support_type: title,
      from_section: 'bullit_faq',
      order_id: intercomOrderId,
    });
    navigation.navigateWithRemoveLastScreens({
      screen: isChatStackable ? SUPPORT_CHAT_SCREEN_STACKABLE : SUPPORT_CHAT_SCREEN,
      params: { intercomOrderId, fromSection },
      removeCount: 2,
    });
  };
  return (
    <View style={styles.screen}>
      <ScrollBody>
        <DeprecatedHeading size="m" style={styles.heading}>
          {title}
        </DeprecatedHeading>
        <MarkdownTypography>{content.templateText}</MarkdownTypography>
      </ScrollBody>
      <SupportFooter
        actions={actions}
        additionalBottomOffset={STACKABLE_SCREEN_TOP_OFFSET}
        navigateToChat={openChat}
        navigateToTolm={() =>
          navigation.navigateWithRemoveLastScreens({
            screen: SCREENS.ROOT.TOLM_SCREEN,
            params: { fromSection: 'support' },
            removeCount: 3,
          })
        }
        navigateToBackoffice={openBackofficeApp}
      />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  heading: { marginBottom: spaces[4] },
}));
