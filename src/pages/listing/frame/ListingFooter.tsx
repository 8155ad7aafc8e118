import { memo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { NBSP } from '@core/russian';
import { BottomBarWithCollapsingDescription } from '@libs/uikit-rn';

type ListingFooterProps = { scrollOffset: SharedValue<number>; onCreateButtonPress: () => void };

/** Invites the customer to describe the job. */
export const ListingFooter = memo(function ListingFooter({
  scrollOffset,
  onCreateButtonPress,
}: ListingFooterProps) {
  return (
    <BottomBarWithCollapsingDescription
      buttonText="Рассказать о задаче"
      descriptionText={`Чтобы связаться с подходящими велто, ответьте на вопросы по${NBSP}задаче`}
      scrollOffset={scrollOffset}
      onPress={onCreateButtonPress}
    />
  );
});
