import { useUserGeo } from '@entities/geo';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { useArchiveOrder } from './useArchiveOrder';

const { ROOT, SUMMARY } = SCREENS;

/**
 * The actions of all rows, except for opening orders. They are shared, because there may be many rows, which may
 * also be unmounted.
 */
export function useRowActions() {
  const { navigate } = useVeltoNavigation();
  const city = useUserGeo(({ geoCity }) => geoCity);
  const onOrderArchive = useArchiveOrder();
  return {
    onOrderArchive,
    onServiceClicked: (pserviceId: string | null, term: string | null) => {
      if (pserviceId)
        navigate(SUMMARY.UK, { pserviceId, city, term: term ?? undefined, fromSection: 'recommended_items' });
    },
    onInputClicked: () => navigate(ROOT.TOLM_SCREEN, { fromSection: 'catalog' }),
    onRubricatorClicked: ({ rubricatorName, projectId }: { rubricatorName: string; projectId: string }) =>
      navigate(ROOT.LISTING_VERTICAL, { title: rubricatorName, projectId }),
    openFormerApp: () => navigate(ROOT.BACK_IN_ZOZ, { fromSection: 'main_screen' }),
    openStories: () => navigate(ROOT.ONBOARDING, { fromSection: 'onboarding_banner' }),
    openFeedback: () => navigate(ROOT.FEEDBACK_ABOUT_APP, { fromSection: 'main_screen' }),
  };
}
