import { useQueryClient } from '@tanstack/react-query';
import { type PropsWithChildren, type ReactNode, useCallback, useEffect } from 'react';
import { AppState, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { registerEvent } from '@core/analytics';
import {
  type ClientInfo,
  useClient,
  useSetNotificationsMktSubscriptionsMutation,
  useSetNotificationsTransactionalMutation,
} from '@entities/client';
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
  Typography,
  useStyleSheet,
  useTheme,
  useWindowInsets,
  Waiting,
} from '@libs/uikit-rn';
import { BackButton, CONFIRM_ADDRESS, ItemLine, MenuItem } from '../rows';
import { useUserSettingsNavigation } from '../useUserSettingsNavigation';

const { CHANGE_EMAIL, NOTIFICATIONS_PERMISSION } = SCREENS.USER_SETTINGS;

/** Which notifications the customer wants, and how they are sent. */
export function NotificationsScreen() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { data: client } = useClient();
  const clientId = client?.id ?? '';
  useFocusEffect(
    useCallback(() => registerEvent('profile_notifications_shown', { kk_id: clientId }), [clientId]),
  );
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
  const { order: allowed } = client.notifications;
  const { order: push } = usePushNotificationsContext();
  const sms = useOrderChannel('sms', client.id);
  const email = useOrderChannel('email', client.id);
  return (
    <Section
      title={'Уведомления по\u00A0заказам'}
      explanation={
        'Будем присылать отклики, сообщения от\u00A0специалистов и\u00A0другую информацию по\u00A0заказам.'
      }
    >
      <Row title="СМС" control={<ChannelSwitch title="СМС" isOn={allowed.sms} {...sms} />} />
      <Divider />
      <EmailItem client={client} isOn={allowed.email} {...email} />
      <Divider />
      <PushItem {...push} />
    </Section>
  );
}

function MarketingNotifications({ client }: { client: ClientInfo }) {
  const { marketing: push } = usePushNotificationsContext();
  const email = useMarketingEmail(client.id);
  return (
    <Section
      title="Рассылки"
      explanation={'Будем присылать уведомления по\u00A0заказам, советы специалистов и\u00A0скидки.'}
    >
      <EmailItem
        client={client}
        isOn={client.notifications.marketing.email}
        disabled={!client.isEmailConfirmed}
        {...email}
      />
      <Divider />
      <PushItem {...push} />
    </Section>
  );
}

function Section({
  title,
  explanation,
  children,
}: PropsWithChildren<{ title: string; explanation: string }>) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.section}>
      <DeprecatedHeading size="s">{title}</DeprecatedHeading>
      <Typography font="BodyM" color="g450" style={styles.explanation}>
        {explanation}
      </Typography>
      {children}
    </View>
  );
}

type Toggled = { type: 'sms' | 'email'; notification_type: string; clientId: string };

/** The switch waits until the customer's data has been updated. */
function useToggled({ type, notification_type, clientId }: Toggled) {
  const cache = useQueryClient();
  return async (isOn: boolean) => {
    const name = `${type}_notification_${isOn ? 'success' : 'refused'}`;
    registerEvent(name, { notification_type, kk_id: clientId });
    await cache.invalidateQueries({ queryKey: useClient.getKey() });
  };
}

function useOrderChannel(type: 'sms' | 'email', clientId: string) {
  const onToggled = useToggled({ type, notification_type: 'transactional', clientId });
  const { mutate, isPending } = useSetNotificationsTransactionalMutation({
    onSuccess: (_answer, { input }) => onToggled(input.value),
  });
  return { isPending, change: (value: boolean) => mutate({ input: { type, value } }) };
}

function useMarketingEmail(clientId: string) {
  const onToggled = useToggled({ type: 'email', notification_type: 'marketing', clientId });
  const { mutate, isPending } = useSetNotificationsMktSubscriptionsMutation({
    onSuccess: (_answer, { input }) => onToggled(input.subscriptions.length > 0),
  });
  const change = (isOn: boolean) =>
    mutate({ input: { subscriptions: isOn ? [{ id: '1', subscribed: true }] : [] } });
  return { isPending, change };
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

type ChannelProps = {
  isOn: boolean;
  isPending: boolean;
  change: (isOn: boolean) => void;
  disabled?: boolean;
};

function ChannelSwitch({ title, isOn, isPending, change, disabled }: ChannelProps & { title: string }) {
  if (isPending) return <Loader color="g500" />;
  return <Switcher aria-label={title} checked={isOn} disabled={disabled} onChange={change} />;
}

function EmailItem({ client, ...channel }: ChannelProps & { client: ClientInfo }) {
  const { g400 } = useTheme().colors;
  const { navigate } = useUserSettingsNavigation();
  const { email, isEmailConfirmed } = client;
  const title = 'Письма';
  return (
    <Row
      title={title}
      trailing={!email && <Icon24ChevronRight color={g400} />}
      control={email && <ChannelSwitch title={title} {...channel} />}
      warning={
        email && !isEmailConfirmed
          ? `${CONFIRM_ADDRESS} ${email}\u00A0— перейдите по\u00A0ссылке в\u00A0письме.`
          : undefined
      }
      onPress={() => navigate(CHANGE_EMAIL)}
    />
  );
}

type PushItemProps = { on: boolean; toggle: () => Promise<void> };

function PushItem({ on, toggle }: PushItemProps) {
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
      <Row
        title={title}
        control={<Switcher aria-label={title} checked={on} onChange={() => void toggle()} />}
      />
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
  explanation: { marginTop: spaces[1], marginBottom: spaces[4] },
  row: { marginVertical: spaces[2] },
  control: { position: 'absolute', top: spaces[2], right: 0, height: spaces[11], justifyContent: 'center' },
}));
