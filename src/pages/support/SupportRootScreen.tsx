import { useCallback } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { SupportFooter } from '@entities/support';
import {
  openBackofficeApp,
  SCREENS,
  useFocusEffect,
  useVeltoNavigation,
  useVeltoRoute,
} from '@libs/navigation';
import {
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  LoaderText,
  useStyleSheet,
  WhenLoaded,
} from '@libs/uikit-rn';
import { type SupportFAQQuery, useSupportFAQQuery } from './api/SupportFAQ.generated';
import { ScrollBody } from './ScrollBody';
import { trackOrderSupportChatClicked, trackOrderSupportClicked, trackOrderSupportShown } from './trackers';

const { SUPPORT_CHAT_SCREEN, SUPPORT_CHAT_SCREEN_STACKABLE, SUPPORT_DETAIL_SCREEN, SUPPORT_ROOT_SCREEN } =
  SCREENS.ROOT;

type SupportFAQData = NonNullable<SupportFAQQuery['supportFAQ']>;
export type SupportTopic = NonNullable<SupportFAQData['topics']>[number];

const selectSupportFAQData = ({ supportFAQ }: SupportFAQQuery): Partial<SupportFAQData> => supportFAQ ?? {};

/** Customers from any other section have a question about an order. */
const getFAQSectionFromAnalyticSection = (fromSection: string) =>
  fromSection === 'side_menu' ? 'LK' : 'ORDER';

/** Frequently asked questions, with a way to write to support. */
export function SupportRootScreen() {
  const styles = useStyleSheet(sheet);
  const { params } = useVeltoRoute<typeof SUPPORT_ROOT_SCREEN>();
  const { fromSection, intercomOrderId, isChatStackable } = params;
  const navigation = useVeltoNavigation();
  const faq = useSupportFAQQuery(
    { fromSection: getFAQSectionFromAnalyticSection(fromSection) },
    { select: selectSupportFAQData },
  );
  useFocusEffect(
    useCallback(() => {
      trackOrderSupportShown({ order_id: intercomOrderId, from_section: fromSection });
    }, [intercomOrderId, fromSection]),
  );

  const openTopic = (topic: SupportTopic) => {
    trackOrderSupportClicked({
      order_id: intercomOrderId,
      support_type: topic.title,
      from_section: fromSection,
    });
    navigation.navigate(SUPPORT_DETAIL_SCREEN, { ...params, ...topic });
  };
  const openChat = () => {
    navigation.navigateWithRemoveLastScreens({
      screen: isChatStackable ? SUPPORT_CHAT_SCREEN_STACKABLE : SUPPORT_CHAT_SCREEN,
      params,
      removeCount: 1,
    });
    trackOrderSupportChatClicked({ order_id: intercomOrderId, from_section: 'order_support' });
  };
  const openSearch = () =>
    navigation.navigateWithRemoveLastScreens({
      screen: SCREENS.ROOT.TOLM_SCREEN,
      params: { fromSection: 'support' },
      removeCount: isChatStackable ? 3 : 0,
    });

  return (
    <View style={styles.screen}>
      <WhenLoaded
        query={faq}
        waiting={
          <View style={styles.waiting}>
            <LoaderText value="Секундочку..." />
          </View>
        }
      >
        {({ heading, description, topics, actions }) =>
          heading && description && topics && actions ? (
            <>
              <ScrollBody>
                <DeprecatedHeading size="m" style={styles.heading}>
                  {heading}
                </DeprecatedHeading>
                <DeprecatedTypography size="l" color="g450" style={styles.description}>
                  {description}
                </DeprecatedTypography>
                <SupportTopics topics={topics} onSelected={openTopic} />
              </ScrollBody>
              <SupportFooter
                actions={actions}
                navigateToChat={openChat}
                navigateToTolm={openSearch}
                navigateToBackoffice={openBackofficeApp}
              />
            </>
          ) : null
        }
      </WhenLoaded>
    </View>
  );
}

type SupportTopicsProps = { topics: readonly SupportTopic[]; onSelected: (topic: SupportTopic) => void };

function SupportTopics({ topics, onSelected }: SupportTopicsProps) {
  const styles = useStyleSheet(sheet);
  return topics.map((topic, index) => (
    // oxlint-disable-next-line react/no-array-index-key -- topics have no ids
    <TouchableOpacity key={index} role="link" onPress={() => onSelected(topic)}>
      <DeprecatedTypography size="l" style={styles.topic}>
        {topic.title}
      </DeprecatedTypography>
    </TouchableOpacity>
  ));
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  heading: { marginBottom: spaces[4] },
  description: { marginBottom: spaces[9] },
  topic: { marginBottom: spaces[6] },
}));
