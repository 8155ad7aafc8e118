import { type ReactNode, useCallback, useEffect } from 'react';
import { AppState, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { type ClientInfo, useClient } from '@entities/client';
import { usePushNotificationsContext } from '@entities/notifications';
import { SCREENS, useFocusEffect } from '@libs/navigation';
import {
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Divider,
  Icon24ChevronRight,
  Loader,
  Switcher,
  useStyleSheet,
  useTheme,
  useWindowInsets,
  Waiting,
} from '@libs/uikit-rn';
import { BackButton, CONFIRM_ADDRESS, ItemLine, MenuItem } from '../components';
import { trackProfileNotificationsShown } from '../trackers';
import { useUserSettingsNavigation } from '../useUserSettingsNavigation';
import { Description } from './Description';
import {
  useSetNotificationsMktSubscriptions,
  useSetNotificationsTransactional,
} from './notificationSwitches';

const { CHANGE_EMAIL, NOTIFICATIONS_PERMISSION } = SCREENS.USER_SETTINGS;

/** Which notifications the customer wants, and how they are sent. */
export function NotificationsScreen() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { data: client } = useClient();
  const clientId = client?.id ?? '';
  useFocusEffect(useCallback(() => trackProfileNotificationsShown({ kk_id: clientId }), [clientId]));
  const { updatePermissions } = usePushNotificationsContext();
  useEffect(() => {
    // The customer may be returning from the phone's settings.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void updatePermissions();
    });
    return () => subscription.remove();
  }, [updatePermissions]);
  if (!client)
    return (
      <Waiting style={[styles.screen, styles.waiting]}>
        <Loader color="g500" />
      </Waiting>
    );
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: Math.max(bottom, 16) }]}
    >
      <BackButton />
      <OrderNotifications client={client} />
      <MarketingNotifications client={client} />
    </ScrollView>
  );
}

function OrderNotifications({ client }: { client: ClientInfo }) {
  const styles = useStyleSheet(sheet);
  const { email, isEmailConfirmed, notifications } = client;
  const { order: push } = usePushNotificationsContext();
  const { isLoading, onChange } = useSetNotificationsTransactional({ fieldType: 'email' });
  return (
    <View style={styles.section}>
      <DeprecatedHeading size="s">{'Уведомления по\u00A0заказам'}</DeprecatedHeading>
      <Description>
        {'Будем присылать отклики, сообщения от\u00A0специалистов и\u00A0другую информацию по\u00A0заказам.'}
      </Description>
      <OrderSmsNotification client={client} />
      <Divider />
      <EmailItem
        email={email}
        isEmailConfirmed={isEmailConfirmed}
        checked={notifications.order.email}
        isLoading={isLoading}
        onToggle={onChange}
      />
      <Divider />
      <PushNotificationItem checked={push.on} onToggle={() => void push.toggle()} />
    </View>
  );
}

function MarketingNotifications({ client }: { client: ClientInfo }) {
  const styles = useStyleSheet(sheet);
  const { email, isEmailConfirmed, notifications } = client;
  const { marketing: push } = usePushNotificationsContext();
  const { isLoading, onChange } = useSetNotificationsMktSubscriptions();
  return (
    <View style={styles.section}>
      <DeprecatedHeading size="s">Рассылки</DeprecatedHeading>
      <Description>
        {'Будем присылать уведомления по\u00A0заказам, советы специалистов и\u00A0скидки.'}
      </Description>
      <EmailItem
        email={email}
        isEmailConfirmed={isEmailConfirmed}
        switchDisabled={!isEmailConfirmed}
        checked={notifications.marketing.email}
        isLoading={isLoading}
        onToggle={onChange}
      />
      <Divider />
      <PushNotificationItem checked={push.on} onToggle={() => void push.toggle()} />
    </View>
  );
}

type RowProps = {
  title: string;
  /** Content at the end of the row, which is pressed together with it. */
  trailing?: ReactNode;
  /** A separate control at the end of the row, because buttons can't be nested. */
  control?: ReactNode;
  warning?: string;
  onPress?: () => void;
};

function Row({ title, trailing, control, warning, onPress }: RowProps) {
  const styles = useStyleSheet(sheet);
  const row = (
    <>
      <ItemLine trailing={trailing}>{title}</ItemLine>
      {warning && (
        <DeprecatedTypography size="s" color="error300">
          {warning}
        </DeprecatedTypography>
      )}
    </>
  );
  return (
    <View>
      {onPress ? <MenuItem onPress={onPress}>{row}</MenuItem> : <View style={styles.row}>{row}</View>}
      {control && <View style={styles.control}>{control}</View>}
    </View>
  );
}

function OrderSmsNotification({ client }: { client: ClientInfo }) {
  const { isLoading, onChange } = useSetNotificationsTransactional({ fieldType: 'sms' });
  const title = 'СМС';
  return (
    <Row
      title={title}
      control={
        isLoading ? (
          <Loader color="g500" />
        ) : (
          <Switcher aria-label={title} checked={client.notifications.order.sms} onChange={onChange} />
        )
      }
    />
  );
}

type EmailItemProps = Pick<ClientInfo, 'email' | 'isEmailConfirmed'> & {
  checked: boolean;
  isLoading: boolean;
  switchDisabled?: boolean;
  onToggle: (enabled: boolean) => void;
};

function EmailItem({
  email,
  isEmailConfirmed,
  checked,
  isLoading,
  switchDisabled,
  onToggle,
}: EmailItemProps) {
  const { g400 } = useTheme().colors;
  const { navigate } = useUserSettingsNavigation();
  const title = 'Письма';
  const control = isLoading ? (
    <Loader color="g500" />
  ) : (
    email && <Switcher aria-label={title} checked={checked} disabled={switchDisabled} onChange={onToggle} />
  );
  return (
    <Row
      title={title}
      trailing={!control && <Icon24ChevronRight color={g400} />}
      control={control}
      warning={
        email && !isEmailConfirmed
          ? `${CONFIRM_ADDRESS} ${email}\u00A0— перейдите по\u00A0ссылке в\u00A0письме.`
          : undefined
      }
      onPress={() => navigate(CHANGE_EMAIL)}
    />
  );
}

function PushNotificationItem({ checked, onToggle }: { checked: boolean; onToggle: () => void }) {
  const { g400 } = useTheme().colors;
  const { navigate } = useUserSettingsNavigation();
  const { notificationsPermissionStatus: status, requestPermissions } = usePushNotificationsContext();
  const allow = () => {
    if (status === 'blocked') navigate(NOTIFICATIONS_PERMISSION);
    if (status === 'denied') void requestPermissions();
  };
  const title = 'Push-уведомления';
  if (status === 'granted')
    return (
      <Row title={title} control={<Switcher aria-label={title} checked={checked} onChange={onToggle} />} />
    );
  return (
    <Row
      title={title}
      trailing={status ? <Icon24ChevronRight color={g400} /> : <Loader color="g500" />}
      onPress={allow}
    />
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  waiting: { alignItems: 'center', justifyContent: 'center' },
  content: { paddingHorizontal: spaces[6] },
  section: { marginTop: spaces[4], marginBottom: spaces[6] },
  row: { marginVertical: spaces[2] },
  control: { position: 'absolute', top: spaces[2], right: 0, height: spaces[11], justifyContent: 'center' },
}));
