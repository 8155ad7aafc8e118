import { useCallback } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedScrollHandler } from 'react-native-reanimated';
import { registerEvent } from '@core/analytics';
import { capitalize } from '@core/russian';
import { useUserGeo } from '@entities/geo';
import { SCREENS, useFocusEffect, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import {
  createStyleSheet,
  DeprecatedHeading,
  Divider,
  Icon24Search,
  Input,
  NavigationBarPlaceholder,
  useAnimatedTitle,
  useBottomPadding,
  useStatusBarStyle,
  useStyleSheet,
  useTheme,
  useTitleDividerOnScroll,
} from '@libs/uikit-rn';
import { VR } from '@widgets/tolm';
import {
  type PopularProjectServicesWithSpecsQuery,
  usePopularProjectServicesWithSpecsQuery,
} from './api/PopularProjectServicesWithSpecs.generated';
import { ServiceCard } from './frame/ServiceCard';

export type ListingVerticalParams = { title: string; projectId: string };

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.LISTING_VERTICAL]: ListingVerticalParams;
  }
}

type PopularService = NonNullable<
  NonNullable<PopularProjectServicesWithSpecsQuery['popularProjectServicesWithSpecs']>[number]
>;
const none: PopularService[] = [];
const selectServices = ({ popularProjectServicesWithSpecs }: PopularProjectServicesWithSpecsQuery) =>
  (popularProjectServicesWithSpecs ?? []).flatMap((entry) => entry ?? []);

const trackPageVerticalPageShown = (projectId: string, services: PopularService[]) =>
  registerEvent('listing_project_shown', {
    from_section: 'main_screen',
    search_z_id: projectId,
    pservice_ids: services.map(({ service }) => Number(service?._id)),
    listing_preps_count: services.reduce((sum, { specialistsCount }) => sum + specialistsCount, 0),
  });
const trackServiceClicked = (projectId: string, entry: PopularService, place: number) =>
  registerEvent('listing_project_pservice_clicked', {
    from_section: 'main_screen',
    search_z_id: projectId,
    pservice_id: Number(entry.service?._id),
    listing_preps_count: entry.specialistsCount,
    page_number: place,
  });

/** A branch's page, with its most popular services and a search for the others. */
export function VerticalScreen() {
  const styles = useStyleSheet(sheet);
  const { colors, spaces } = useTheme();
  const { width } = useWindowDimensions();
  const paddingBottom = useBottomPadding();
  const { navigate } = useVeltoNavigation();
  const { title, projectId } = useVeltoRoute<typeof SCREENS.ROOT.LISTING_VERTICAL>().params;
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id) ?? 'msk';
  const { data: services = none, isFetched } = usePopularProjectServicesWithSpecsQuery(
    { projectId, geoCityId },
    { select: selectServices },
  );
  useStatusBarStyle({ barStyle: 'dark-content' });
  useFocusEffect(
    useCallback(() => {
      if (isFetched) trackPageVerticalPageShown(projectId, services);
    }, [isFetched, projectId, services]),
  );

  const { titleStyle, titleHandler } = useAnimatedTitle();
  const { dividerStyle, dividerHandlerScroll } = useTitleDividerOnScroll();
  const onScroll = useAnimatedScrollHandler((event) => {
    titleHandler(event);
    dividerHandlerScroll(event);
  });

  function open(entry: PopularService, place: number): void {
    const { _id, name } = entry.service ?? {};
    if (!_id) return;
    trackServiceClicked(projectId, entry, place);
    navigate(SCREENS.ROOT.LISTING, {
      projectId,
      serviceId: _id,
      serviceName: capitalize(name ?? ''),
      fromSection: 'listing_project',
    });
  }
  const cardWidth = (width - 2 * spaces[6] - spaces[3]) / 2;
  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.title, titleStyle]}>
        <DeprecatedHeading color="g500" testID="vertical-title">
          {capitalize(title)}
        </DeprecatedHeading>
      </Animated.View>
      <Animated.View style={dividerStyle}>
        <Divider />
      </Animated.View>
      <Animated.ScrollView
        scrollEventThrottle={20}
        onScroll={onScroll}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        <Input
          fake
          testID="search-fake-input"
          placeholder={projectId === VR ? 'Поиск по предметам' : 'Поиск по услугам'}
          leading={<Icon24Search color={colors.g500} />}
          onPress={() => navigate(SCREENS.ROOT.LISTING_SEARCH, { projectId })}
        />
        <View style={styles.grid}>
          {services.map((entry, place) => (
            <ServiceCard
              key={entry.service?._id ?? place}
              title={entry.service?.name ?? ''}
              veltoAmount={entry.specialistsCountRow ?? ''}
              width={cardWidth}
              onPress={() => open(entry, place)}
            />
          ))}
        </View>
      </Animated.ScrollView>
      <NavigationBarPlaceholder />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  title: { marginHorizontal: spaces[6], paddingVertical: spaces[3] },
  content: { paddingHorizontal: spaces[6], gap: spaces[6] },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces[3] },
}));
