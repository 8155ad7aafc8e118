import { memo, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { useTimeStampedName } from '@core/hooks';
import { Pin, PIN_POINT, YandexStaticMap } from '@libs/map';
import { bottomSheetOptions, ScreenPortal, useVeltoNavigation } from '@libs/navigation';
import { createStyleSheet, TouchableScale, Typography, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { useSelectedSpecialist } from '../SelectedSpecScreenContext';
import { GeoAddressSelect } from './GeoAddressSelect';
import { type ExecutionAddress, useExecutionAddressGeoMap } from './useExecutionAddressGeoMap';

/** How much of the map is cut off above and below, to hide the text at its edge. */
const CUT_OFF = 30;
const PIN_SIZE = 40;

/** The location of the appointment. */
export const GeoBlock = memo(function GeoBlock({ executionAddress }: { executionAddress: ExecutionAddress }) {
  const styles = useStyleSheet(sheet);
  const { g500 } = useTheme().colors;
  const profileId = useSelectedSpecialist(({ profile }) => profile._id);
  const orderId = useSelectedSpecialist((block) => block.orderId);
  const { isFetched, addressPoint, hasMap } = useExecutionAddressGeoMap(executionAddress);
  const [size, setSize] = useState<LayoutRectangle | null>(null);
  const name = useTimeStampedName('dropdown/geoAddressSelect');
  const { navigate } = useVeltoNavigation();
  return (
    <>
      <ScreenPortal name={name} options={bottomSheetOptions}>
        {() => (
          <GeoAddressSelect executionAddress={executionAddress} analyticPayload={{ orderId, profileId }} />
        )}
      </ScreenPortal>
      <TouchableScale
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        onPress={() => navigate(name)}
        style={styles.tile}
      >
        {size && hasMap && (
          <YandexStaticMap
            grayscale
            hideLogo
            x2
            zoom={16}
            point={addressPoint}
            isLoading={!isFetched}
            width={size.width}
            height={size.height + 2 * CUT_OFF}
            placeIcon={
              <View style={styles.pin}>
                <Pin color={g500} size={PIN_SIZE} />
              </View>
            }
            style={StyleSheet.absoluteFill}
            innerStyle={styles.raised}
          />
        )}
        <Typography font="BodySSemiBold" numberOfLines={hasMap ? 1 : 4} style={styles.address}>
          {executionAddress.address}
        </Typography>
      </TouchableScale>
    </>
  );
});

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  tile: {
    flex: 1,
    height: 130,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  raised: { top: -CUT_OFF },
  pin: { transform: [{ translateY: -PIN_SIZE * PIN_POINT }] },
  address: {
    margin: 10,
    padding: spaces[3],
    borderRadius: radii.s,
    overflow: 'hidden',
    backgroundColor: colors.g200,
  },
}));
