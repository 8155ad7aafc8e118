import { useCallback } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { mapSite } from '@core/endpoints';
import { YandexStaticMap } from '@libs/map';
import { SheetScreen, useFocusEffect } from '@libs/navigation';
import {
  BOTTOM_SHEET_BORDER_RADIUS,
  bottomSheetHandleStyles,
  Button,
  ButtonsGroup,
  createStyleSheet,
  openTextLink,
  showFailure,
  showToast,
  Typography,
  useStyleSheet,
  useTheme,
  useWindowInsets,
  Vibro,
} from '@libs/uikit-rn';
import { clipboard } from '@platform/clipboard';
import { markSensitive } from '@platform/monitoring';
import {
  type Meeting,
  trackMeetingGeoCopy,
  trackMeetingGeoOpen,
  trackMeetingGeoSelectShown,
} from '../chosenAnalytics';
import { AddressHeading } from './AddressHeading';
import { type ExecutionAddress, useExecutionAddressGeoMap } from './useExecutionAddressGeoMap';

/** The remaining half of an emoji where a text was cut. Links can't contain it. */
const halfLetters = /[\uD800-\uDFFF]/gu;

type GeoAddressSelectProps = { executionAddress: ExecutionAddress; analyticPayload: Meeting };

/** The location of the appointment on a map, with ways to save or share it. */
export function GeoAddressSelect({
  executionAddress,
  analyticPayload: { profileId, orderId },
}: GeoAddressSelectProps) {
  const styles = useStyleSheet(sheet);
  const { spaces } = useTheme();
  const window = useWindowDimensions();
  const { top, bottom } = useWindowInsets();
  const { isFetched, addressPoint, hasMap } = useExecutionAddressGeoMap(executionAddress);
  const address = executionAddress.address ?? '';
  useFocusEffect(useCallback(() => trackMeetingGeoSelectShown({ profileId, orderId }), [profileId, orderId]));

  const openMaps = () => {
    trackMeetingGeoOpen({ profileId, orderId });
    openTextLink(`${mapSite}/maps/?text=${encodeURIComponent(address.replaceAll(halfLetters, ''))}&z=18`);
  };
  const copy = async () => {
    trackMeetingGeoCopy({ profileId, orderId });
    const isCopied = await clipboard.copy(executionAddress.addressFull ?? address).catch(() => false);
    if (!isCopied) return showFailure('Не удалось скопировать адрес');
    Vibro.play('single');
    showToast('Скопировано');
  };
  return (
    <SheetScreen
      handleStyle={bottomSheetHandleStyles.absolute}
      contentStyle={[styles.content, hasMap && { minHeight: 0.73 * (window.height - top) }]}
    >
      {() => (
        <View ref={markSensitive}>
          {hasMap && (
            <YandexStaticMap
              x2
              zoom={17}
              point={addressPoint}
              isLoading={!isFetched}
              width={window.width}
              height={window.width * MAP_SHAPE}
            />
          )}
          <View style={[styles.texts, { paddingBottom: bottom || spaces[8] }]}>
            <AddressHeading address={address} />
            <Typography font="BodyL" style={styles.explanation}>
              Ваша встреча со специалистом состоится по этому адресу
            </Typography>
            <ButtonsGroup flexDirection="column">
              <Button color="g200" onPress={openMaps}>
                Открыть на картах
              </Button>
              <Button color="g200" onPress={() => void copy()}>
                Скопировать адрес
              </Button>
            </ButtonsGroup>
          </View>
        </View>
      )}
    </SheetScreen>
  );
}

/** The map's height as a fraction of its width. */
const MAP_SHAPE = 23 / 39;

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  content: {
    borderTopLeftRadius: BOTTOM_SHEET_BORDER_RADIUS,
    borderTopRightRadius: BOTTOM_SHEET_BORDER_RADIUS,
    overflow: 'hidden',
  },
  texts: { paddingTop: spaces[8], paddingHorizontal: spaces[6] },
  explanation: { marginBottom: spaces[10] },
}));
