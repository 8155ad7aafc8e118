import { memo, useCallback, useState } from 'react';
import { Image, type ImageSourcePropType, View } from 'react-native';
import { getIsBackofficeInstalled, openBackofficeApp, useFocusEffect } from '@libs/navigation';
import { createStyleSheet, DeprecatedHeading, TextRow, TouchableScale, useStyleSheet } from '@libs/uikit-rn';
import cleaning from '../pictures/cleaning.png';
import lessons from '../pictures/lessons.png';
import plumbing from '../pictures/plumbing.png';
import renovation from '../pictures/renovation.png';
import { trackWorkForVeltoClicked, trackWorkForVeltoShown } from '../trackers';

const trades = [cleaning, lessons, plumbing, renovation] as ImageSourcePropType[];

/** Invites the customer to work as a specialist. */
export const BackofficeBanner = memo(function BackofficeBanner() {
  const styles = useStyleSheet(sheet);
  const [trade] = useState(() => trades[Math.floor(Math.random() * trades.length)]);
  useFocusEffect(useCallback(() => trackWorkForVeltoShown(), []));
  const open = async () => {
    trackWorkForVeltoClicked({ backoffice_installed: await getIsBackofficeInstalled() });
    openBackofficeApp();
  };
  return (
    <TouchableScale role="button" scaleSize={0.95} onPress={() => void open()} style={styles.banner}>
      <View style={styles.text}>
        <DeprecatedHeading size="xs">Станьте велто</DeprecatedHeading>
        <TextRow color="g450" size="m">
          {'И зарабатывайте\nна том, что умеете'}
        </TextRow>
      </View>
      <Image source={trade} style={styles.trade} />
    </TouchableScale>
  );
});

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spaces[4],
    borderRadius: radii.xl,
    backgroundColor: colors.g200,
  },
  text: { flexShrink: 1 },
  trade: { width: 120, height: 92 },
}));
