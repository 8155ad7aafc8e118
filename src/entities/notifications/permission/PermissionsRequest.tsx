import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { NBSP } from '@core/russian';
import {
  Button,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  getBottomBarBottomPadding,
  Icon24ArrowLeft,
  Icon24Bell,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { PersonInFrame } from './PersonInFrame';
import { useRequestPermissions } from './useRequestPermissions';
import { WalkLight } from './WalkLight';

type Props = {
  hasBackButton?: boolean;
  onBackPressed?: () => void;
  /** Called when all permissions have been requested, whatever the answers. */
  onSuccess: () => void;
};

/** The content of a screen that asks for the permissions needed to reach the customer. */
export function PermissionsRequestComponent({ hasBackButton = false, onBackPressed, onSuccess }: Props) {
  const styles = useStyleSheet(sheet);
  const { height } = useWindowDimensions();
  const { top, bottom } = useWindowInsets();
  const { isRequesting, isAvailableTracking, requestPermissions } = useRequestPermissions({ onSuccess });
  return (
    <View style={[styles.screen, { height, paddingTop: top }]}>
      {hasBackButton && (
        <Button iconOnly color="g100" aria-label="Назад" onPress={onBackPressed} style={styles.back}>
          <Icon24ArrowLeft />
        </Button>
      )}
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.picture}>
          <WalkLight />
        </View>
        <View style={styles.texts}>
          <DeprecatedHeading size="m" color="g500" testID="auth_permission_heading">
            {isAvailableTracking
              ? `Дальше попросим у${NBSP}вас пару разрешений`
              : `Сразу узнавайте о${NBSP}сообщениях специалистов`}
          </DeprecatedHeading>
          <NotificationRow />
          {isAvailableTracking && <AppTrackingRow />}
        </View>
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: getBottomBarBottomPadding(bottom) }]}>
        <Button
          color="veltoBrand"
          testID="auth_submit"
          disabled={isRequesting}
          loading={isRequesting}
          onPress={() => void requestPermissions()}
        >
          Продолжить
        </Button>
      </View>
    </View>
  );
}

function Reason({ icon, children }: { icon: ReactNode; children: string }) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.row}>
      {icon}
      <DeprecatedTypography size="m" color="g500" style={styles.text}>
        {children}
      </DeprecatedTypography>
    </View>
  );
}

function NotificationRow() {
  const styles = useStyleSheet(sheet);
  const bell = (
    <View style={styles.icon}>
      <Icon24Bell width={20} height={20} />
    </View>
  );
  return (
    <Reason icon={bell}>{`Включите уведомления, чтобы не${NBSP}пропускать сообщения специалистов.`}</Reason>
  );
}

const AppTrackingRow = () => (
  <Reason icon={<PersonInFrame />}>
    {`Разрешите отслеживать ваши действия в${NBSP}других сервисах${NBSP}—${NBSP}так мы${NBSP}сможем показывать вам подходящие предложения.`}
  </Reason>
);

const sheet = createStyleSheet(({ theme: { colors, grids, radii, spaces } }) => ({
  screen: { backgroundColor: colors.g100 },
  back: { marginLeft: spaces[1] },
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
