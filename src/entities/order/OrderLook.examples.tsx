import { Image, StyleSheet, View } from 'react-native';
import { TOKENS, Typography } from '@libs/uikit-rn';
import { portrait } from '@libs/uikit-rn/kit-page/samples';
import { getOrderImagePattern, ORDER_IMAGE_PATTERN_DEFAULT_OPACITY } from './image-pattern/imagePattern';
import { getTitleForSimpleStatus } from './simpleStatus';
import { getIconForSimpleStatus } from './SimpleStatusIcon';

const avatar = portrait.uri;
const lines: (Parameters<typeof getIconForSimpleStatus>[0] & { statusDescription: string })[] = [
  { status: 'orderAtWork', isBoostedRecently: true, statusDescription: 'Ждём предложений' },
  { status: 'orderHidden', statusDescription: 'Заказ скрыт' },
  {
    status: 'orderFinished',
    profile: { avatar, isOnline: true },
    statusDescription: 'Сергей выполнит заказ',
  },
  { status: 'orderFinished', statusDescription: 'Специалист найден' },
  { status: 'orderFinished', profile: { isBanned: true }, statusDescription: 'Специалист заблокирован' },
  { status: 'orderCanceled', statusDescription: 'Заказ отменён' },
  { statusDescription: 'Обновляем заказ' },
];

export const StatusLines = () => (
  <View style={styles.card}>
    {lines.map((line) => (
      <View key={line.statusDescription} style={styles.line}>
        {getIconForSimpleStatus(line)}
        <Typography font="BodyMSemiBold" color="g100">
          {getTitleForSimpleStatus(line)}
        </Typography>
      </View>
    ))}
  </View>
);

/** Together, these produce all twelve patterns. */
const keys = Array.from({ length: 12 }, (_, index) => String.fromCharCode(96 + index));

export const Patterns = () => (
  <View style={styles.patterns}>
    {keys.map((key) => (
      <View key={key} style={styles.pattern}>
        <Image source={getOrderImagePattern(key)} style={styles.picture} />
      </View>
    ))}
  </View>
);

const ground = { borderRadius: TOKENS.radius.xl, backgroundColor: TOKENS.colors.tempDark };
const styles = StyleSheet.create({
  card: { ...ground, gap: 12, padding: 20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  patterns: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pattern: { ...ground, width: 170, height: 84, overflow: 'hidden' },
  picture: { width: '100%', height: '100%', opacity: ORDER_IMAGE_PATTERN_DEFAULT_OPACITY },
});
