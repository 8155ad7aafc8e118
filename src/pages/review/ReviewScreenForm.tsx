import { type StyleProp, View, type ViewStyle } from 'react-native';
import { bindShortWords } from '@core/russian';
import { useUserGeo } from '@entities/geo';
import { createStyleSheet, Divider, Input, Shake, TitleRow, UnitInput, useStyleSheet } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { ReviewDataContext, selectRating } from './reviewForm';
import { ReviewScreenFiles } from './ReviewScreenFiles';
import { getHeaderTitle, getReviewTextPlaceholder } from './reviewTexts';

export const INPUT_ACCESSORY_VIEW_ID = 'ReviewFormInputId';

/** The part of the review that goes beyond a star rating. */
export function ReviewScreenForm() {
  const styles = useStyleSheet(sheet);
  return (
    <>
      <ReviewScreenTitle style={styles.title} />
      <View style={styles.fields}>
        <ReviewScreenFormTextarea />
        <Divider />
        <ReviewScreenFormPrice />
        <ReviewScreenFiles />
      </View>
    </>
  );
}

function ReviewScreenTitle({ style }: { style?: StyleProp<ViewStyle> }) {
  const rating = ReviewDataContext.usePart(selectRating);
  return <TitleRow style={style}>{bindShortWords(getHeaderTitle(rating))}</TitleRow>;
}

function ReviewScreenFormTextarea() {
  const rating = ReviewDataContext.usePart(selectRating);
  const text = ReviewDataContext.usePart((form) => form.text);
  const showTextError = ReviewDataContext.usePart((form) => form.showTextError);
  const isFilled = ReviewDataContext.usePart((form) => form.isFilled);
  const change = ReviewDataContext.useChange();
  return (
    <Shake needShake={showTextError}>
      <Input
        ref={markSensitive}
        multiline
        numberOfLines={5}
        scrollEnabled={false}
        showErrorIcon={false}
        invalid={showTextError}
        help={showTextError ? 'Напишите хотя бы пару слов' : undefined}
        placeholder={getReviewTextPlaceholder(rating)}
        inputAccessoryViewID={INPUT_ACCESSORY_VIEW_ID}
        disabled={!isFilled}
        value={text}
        onChangeText={(typed) => change((form) => ({ ...form, text: typed, showTextError: false }))}
      />
    </Shake>
  );
}

const PRICE = 'Сколько стоила услуга';
const CURRENCIES: Record<string, string> = { ru: '₽', by: 'руб.', kz: '₸' };

/** Customers can paste a price of any length, but not all of them are valid for a review. */
function readPrice(text: string): number | undefined {
  const digits = text.replace(/\D/g, '');
  const price = Number(digits);
  return digits && price < Number.MAX_SAFE_INTEGER ? price : undefined;
}

function ReviewScreenFormPrice() {
  const price = ReviewDataContext.usePart((form) => form.price);
  const isFilled = ReviewDataContext.usePart((form) => form.isFilled);
  const change = ReviewDataContext.useChange();
  const unit = useUserGeo(({ geoCity }) => CURRENCIES[geoCity?.uId ?? '']) ?? '';
  return (
    <UnitInput
      label={PRICE}
      placeholder={`${PRICE} ${unit}`}
      unit={unit}
      scrollEnabled={false}
      // On iOS, the app's own bar only belongs to the text field, and a number pad has no key to close it.
      inputAccessoryViewButtonLabel="Готово"
      disabled={!isFilled}
      value={price?.toString() ?? ''}
      onChangeText={(typed) => change((form) => ({ ...form, price: readPrice(typed) }))}
    />
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  title: { marginTop: spaces[8] },
  fields: {
    gap: spaces[3],
    paddingTop: grids.containerVerticalContent - 8,
    paddingHorizontal: grids.containerHorizontalContent,
  },
}));
