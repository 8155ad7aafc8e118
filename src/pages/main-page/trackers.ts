// Analytics events for the main screen.
import { registerEvent } from '@core/analytics';

type OrderPayload = { order_id: string };
type DraftPayload = { wizard_session_id: string; wizard_start_pservice_id: string | null };
/** "unknown" if there is no title. */
type InformationPayload = { title: string; from_section: string };

export const trackMainPageShown = (): void => registerEvent('main_screen_shown');

export const trackHomeOrderShown = (payload: OrderPayload): void =>
  registerEvent('main_screen_order_shown', payload);
export const trackHomeOrderDismissed = (payload: OrderPayload): void =>
  registerEvent('main_screen_order_dismissed', payload);
export const trackHomeOrderDraftShown = (payload: DraftPayload): void =>
  registerEvent('main_screen_draft_shown', payload);
export const trackHomeOrderDraftDismissed = (payload: DraftPayload): void =>
  registerEvent('main_screen_draft_dismissed', payload);

export const trackHomeRecommendationsShowns = (payload: {
  title: string | null;
  pservice_ids: string[];
}): void => registerEvent('main_screen_recommended_items_shown', payload);
export const trackHomeRecommendationSelected = (payload: {
  pservice_id: string | null;
  recommended_item_name: string | null;
  title: string | null;
}): void => registerEvent('main_screen_recommended_item_selected', payload);

export const trackHomeInformationShowed = (payload: InformationPayload): void =>
  registerEvent('main_screen_information_item_shown', payload);
export const trackHomeInformationClicked = (payload: InformationPayload): void =>
  registerEvent('main_screen_information_item_clicked', payload);
export const trackHowItWorksInformationShown = (payload: InformationPayload): void =>
  registerEvent('main_screen_information_item_slide_shown', payload);

export const trackHomeRubricatorShown = (): void => registerEvent('main_screen_catalog_shown');
export const trackHomeRubricatorClicked = (payload: { project_id: string; pservice_id?: string }): void =>
  registerEvent('main_screen_catalog_clicked', payload);

export const trackBackToZozBannerShown = (): void => registerEvent('return_to_legacy_shown');
export const trackFeedbackBannerShown = (): void =>
  registerEvent('feedback_banner_shown', { from_section: 'main_screen' });
