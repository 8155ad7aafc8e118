import type { StyleProp, ViewStyle } from 'react-native';
import { capitalize } from '@core/russian';
import { getIconForSimpleStatus } from '@entities/order';
import { Avatar, type ColorToken, createStyleSheet, TextRow, useStyleSheet } from '@libs/uikit-rn';
import { useSummaryCommonParams } from '../Provider';
import { SUMMARY_COMPONENTS_TEST_IDS } from '../testIds';

type StatusProps = { currentColor: ColorToken; style?: StyleProp<ViewStyle> };

/** Who the order is for, or its current status. */
export function Status({ currentColor, style }: StatusProps) {
  const styles = useStyleSheet(sheet);
  const {
    chosenSpec,
    showChosenSpec,
    orderStatus,
    orderStatusDescription,
    isAppointedSpecBanned,
    isOncePublishedFetched,
    isBoostedRecently,
  } = useSummaryCommonParams();
  if (!isOncePublishedFetched) return null;

  const row = { color: currentColor, numberOfLines: 1, style: [styles.row, style] };
  if (chosenSpec?.id && showChosenSpec) {
    if (!chosenSpec.name) return null;
    return (
      <TextRow
        {...row}
        leading={<Avatar size="xs" circled img={{ uri: chosenSpec.avatarUrl ?? undefined }} />}
        testID={SUMMARY_COMPONENTS_TEST_IDS.SUMMARY_STATUS_TEXT}
      >
        {capitalize(chosenSpec.name)}
      </TextRow>
    );
  }
  if (!orderStatus) return null;
  return (
    <TextRow
      {...row}
      leading={getIconForSimpleStatus({
        status: orderStatus,
        isBoostedRecently,
        profile: { isBanned: isAppointedSpecBanned },
      })}
    >
      {orderStatusDescription}
    </TextRow>
  );
}

const sheet = createStyleSheet(() => ({ row: { width: '100%', paddingVertical: 0 } }));
