import { useEffect, useRef, useState } from 'react';
import { showToast } from '@libs/uikit-rn';
import { type AnswerYandexGeo, bindAnswers, LEVEL_ERROR, SLIDE_TAGS, WIZARD_ANALYTICS } from '../../model';
import { useWizardData } from '../../player/wizardData';
import type { WidgetOf } from '../questionWidget';
import {
  type AddressSuggestItem,
  cropCountryFromFullAddress,
  getInitialAddress,
  getInitialCenterCoords,
  getYandexSuggestOptions,
  type Point,
  type RecentAddressItem,
  selectGeoCity,
  selectRecentAddresses,
  transformYandexSuggest,
} from './addresses';
import {
  geocodeAddress,
  type GeocodeAddressResult,
  geocodePoint,
  yandexSuggestWithCoords,
} from './geocoding';

const GEO_SUGGEST_FAIL_TEXT = 'Что-то сломалось. Пожалуйста, выберите адрес на карте';
const GEO_MAP_CHOICE_FAIL_TEXT = 'Что-то сломалось. Пожалуйста, введите полный адрес вручную';
/** After this many consecutive failures, the customer is offered an alternative. */
const FAILURES = 2;

export type AddressState = {
  /** As displayed in the field. */
  address: string;
  recentAddresses: RecentAddressItem[];
  /** The last chosen position, or the one passed to the map. */
  point: Point;
  /** A chosen place is being looked up. */
  isLoading: boolean;
  /** Continues to the next slide as soon as the place is found. */
  isSubmitAwaited: boolean;
  geoSuggestErrorTriggerCount: number;
  /** Only counted while the search is failing. */
  geoMapChoiceErrorTriggerCount: number;
  geoFailText?: string;
};

/** If the search fails, the customer can use the map. If that fails too, the typed address is accepted. */
function getFailures(state: AddressState) {
  const geoSuggestError = state.geoSuggestErrorTriggerCount >= FAILURES;
  return {
    geoSuggestError,
    geoTotalFailure: geoSuggestError && state.geoMapChoiceErrorTriggerCount >= FAILURES,
  };
}

type AddressQuestion = Pick<
  WidgetOf<'YandexGeo'>,
  'id' | 'values' | 'geoCity' | 'recentAddresses' | 'maxAddressRadius' | 'boundedByCoords'
>;

/** Converts the customer's choice into an answer and sends it to the server immediately. */
export function useAddressHandlers({
  id,
  values,
  geoCity,
  recentAddresses,
  maxAddressRadius,
  boundedByCoords,
}: AddressQuestion) {
  const { analyticsAction, changeAnswers, presubmitAction, submitAction, setErrors, expectAnswer } =
    useWizardData().actions;
  const city = selectGeoCity(geoCity);
  const limit = Number(maxAddressRadius) || 0;

  const [state, setState] = useState<AddressState>(() => ({
    address: getInitialAddress(values),
    recentAddresses: selectRecentAddresses(recentAddresses),
    point: getInitialCenterCoords(values, city),
    isLoading: false,
    isSubmitAwaited: false,
    geoSuggestErrorTriggerCount: 0,
    geoMapChoiceErrorTriggerCount: 0,
  }));
  /** Responses can arrive at any time, and must be handled with the latest state. */
  const newest = useRef(state);
  const change = (fields: Partial<AddressState>) => {
    const before = getFailures(newest.current);
    newest.current = { ...newest.current, ...fields };
    const { geoSuggestError, geoTotalFailure } = getFailures(newest.current);
    const isSame = geoSuggestError === before.geoSuggestError && geoTotalFailure === before.geoTotalFailure;
    if (geoSuggestError && !isSame) {
      const geoFailText = geoTotalFailure ? GEO_MAP_CHOICE_FAIL_TEXT : GEO_SUGGEST_FAIL_TEXT;
      showToast(geoFailText, { design: 'danger' });
      newest.current = { ...newest.current, geoFailText };
    }
    setState(newest.current);
  };

  /** Places may be found in any order, but only the latest choice can become the answer. */
  const choices = useRef(0);
  const choose = (fields: Partial<AddressState>) => {
    const own = ++choices.current;
    change({ isSubmitAwaited: false, ...fields });
    return () => own === choices.current;
  };
  useEffect(
    () => () => {
      // If the customer has left, the answer is still saved, but doesn't open the next slide.
      newest.current = { ...newest.current, isSubmitAwaited: false };
    },
    [],
  );

  type Written = Omit<AnswerYandexGeo, 'type' | 'isValidCoordinates'> & Partial<AnswerYandexGeo>;
  const write = (answer: Written) => {
    const answers = answer.text
      ? [{ type: 'AnswerYandexGeo' as const, isValidCoordinates: true, ...answer }]
      : [];
    presubmitAction(changeAnswers(bindAnswers(id, answers)));
    if (newest.current.isSubmitAwaited) submitAction();
    change({ isLoading: false, isSubmitAwaited: false });
  };
  const submit = () => {
    // The previous address must not be submitted instead of the one the map already shows.
    if (newest.current.isLoading) change({ isSubmitAwaited: true });
    else submitAction();
  };

  /** Undefined if the customer has chosen something else since. */
  const findSuggestion = async (item: AddressSuggestItem): Promise<GeocodeAddressResult | undefined> => {
    const isNewest = choose({ isLoading: true });
    analyticsAction({
      name: 'wizard_geo_suggest_clicked',
      wizard_answer_value: item.text,
      geo_suggest_type: 'address',
    });
    const { value, fullAddress, coords } = transformYandexSuggest(item);
    const result = await geocodeAddress(
      { address: fullAddress, gityId: city?.id },
      coords ?? getInitialCenterCoords(values, city),
    );
    if (!isNewest()) return undefined;
    const { coordinates, precision, radius } = result;
    change({ address: value, point: coordinates });
    const isValidRadius = radius < limit;
    // If there are no coordinates at all, the previous place must not be used for this one.
    const isValidCoordinates = precision !== 0 || coords !== undefined;
    write({ text: fullAddress, coords: coordinates, precision, isValidRadius, isValidCoordinates });
    if (!isValidRadius)
      analyticsAction({
        name: WIZARD_ANALYTICS.EVENTS.YANDEX_SUGGEST_INVALID_RADIUS,
        answer_value: item.text,
      });
    return result;
  };

  const handleRequestSuggestions = async (text: string): Promise<AddressSuggestItem[]> => {
    // After total failure, the typed text is the address. It would no longer be saved if the search returned.
    if (!text.trim() || getFailures(newest.current).geoTotalFailure) return [];
    try {
      const found = await yandexSuggestWithCoords(text, getYandexSuggestOptions(boundedByCoords, city));
      change({ geoSuggestErrorTriggerCount: 0 });
      return found;
    } catch {
      // Not logged, because offline there would be an entry for every letter. The customer is told after the second
      // failure.
      change({ geoSuggestErrorTriggerCount: newest.current.geoSuggestErrorTriggerCount + 1 });
      return [];
    }
  };

  const findAddress = async (point: Point): Promise<void> => {
    const isNewest = choose({ point, isLoading: true });
    const result = await geocodePoint(point);
    if (!isNewest()) return;
    if (result) {
      const { address, fullAddress, precision, radius } = result;
      change({ address, geoMapChoiceErrorTriggerCount: 0 });
      const text = cropCountryFromFullAddress(fullAddress);
      write({ text, coords: point, precision, isValidRadius: radius < limit });
      return;
    }
    change({ isLoading: false, isSubmitAwaited: false });
    if (getFailures(newest.current).geoSuggestError) {
      change({ geoMapChoiceErrorTriggerCount: newest.current.geoMapChoiceErrorTriggerCount + 1 });
    } else {
      const message = 'Не удалось получить координаты. Попробуйте ещё раз выбрать точку на карте.';
      setErrors([{ questionId: id, message, level: LEVEL_ERROR }]);
    }
  };

  const handleRecentAddress = (item: RecentAddressItem): RecentAddressItem => {
    const { value, fullAddress, coords, precision } = item;
    const isSamePlace = (other: RecentAddressItem) =>
      other.coords.lat === coords.lat && other.coords.lon === coords.lon;
    analyticsAction({
      name: 'wizard_recent_address_clicked',
      wizard_slide_tag: SLIDE_TAGS.YANDEX_SUGGEST,
      from_section: 'slide',
      client_recent_address_position: 1 + state.recentAddresses.findIndex(isSamePlace),
    });
    choose({ address: value, point: coords });
    write({ text: fullAddress, coords, precision, isValidRadius: true });
    return item;
  };

  const handleGeoFailureManualTextEntry = (text: string): void => {
    if (!getFailures(newest.current).geoTotalFailure) return;
    choose({ address: text });
    write({ text, coords: { lat: 0, lon: 0 }, precision: 0, isValidRadius: false, useForFallback: true });
  };

  return {
    state,
    ...getFailures(state),
    handleSuggestion: (item: AddressSuggestItem) => expectAnswer(() => findSuggestion(item)),
    handleRequestSuggestions,
    handleChangeCenter: (point: Point) => expectAnswer(() => findAddress(point)),
    handleRecentAddress,
    handleGeoFailureManualTextEntry,
    submit,
  };
}
