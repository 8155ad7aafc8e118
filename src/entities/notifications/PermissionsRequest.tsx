import { ScrollView, useWindowDimensions, View } from 'react-native';
import { NBSP } from '@core/russian';
import {
  Button,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Icon24ArrowLeft,
  Icon24Bell,
  TOKENS,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { requestPermissions } from './requestPermissions';
import { WalkLight } from './WalkLight';

type Props = {
  hasBackButton?: boolean;
  onBackPressed?: () => void;
  /** Everything has been asked, whatever the answers. */
  onSuccess: () => void;
};

/** The body of a screen that asks for what the app needs to reach the customer. */
export function PermissionsRequestComponent({ hasBackButton = false, onBackPressed, onSuccess }: Props) {
  const styles = useStyleSheet(sheet);
  const { height } = useWindowDimensions();
  const { top, bottom } = useWindowInsets();
  return (
    <View style={[styles.screen, { height, paddingTop: top }]}>
      {hasBackButton && (
        <Button iconOnly color="g100" aria-label="Назад" onPress={onBackPressed}>
          <Icon24ArrowLeft color={TOKENS.colors.g500} />
        </Button>
      )}
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.picture}>
          <WalkLight />
        </View>
        <View style={styles.texts}>
          <DeprecatedHeading size="m" color="g500" testID="auth_permission_heading">
            {`Сразу узнавайте о${NBSP}сообщениях специалистов`}
          </DeprecatedHeading>
          <NotificationRow />
        </View>
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: bottom }]}>
        <Button
          color="veltoBrand"
          testID="auth_submit"
          onPress={() => void requestPermissions().then(onSuccess)}
        >
          Продолжить
        </Button>
      </View>
    </View>
  );
}

function NotificationRow() {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <Icon24Bell width={20} height={20} color={TOKENS.colors.g500} />
      </View>
      <DeprecatedTypography size="m" color="g500" style={styles.text}>
        {`Включите уведомления, чтобы не${NBSP}пропускать сообщения специалистов.`}
      </DeprecatedTypography>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii, spaces } }) => ({
  screen: { backgroundColor: colors.g100 },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: spaces[6] },
  picture: { alignItems: 'center', paddingTop: spaces[10] },
  texts: { gap: spaces[6], paddingHorizontal: grids.containerHorizontalText, paddingBottom: spaces[6] },
  row: { flexDirection: 'row', gap: spaces[4] },
  icon: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.xs,
    backgroundColor: colors.g200,
  },
  text: { flex: 1 },
  bar: { paddingTop: spaces[4], paddingHorizontal: grids.containerHorizontalContent },
}));
