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
  showFailure,
  Switcher,
  Typography,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import { BackButton, CONFIRM_ADDRESS, ItemLine, MenuItem } from '../rows';
import { useUserSettingsNavigation } from '../useUserSettingsNavigation';

const { CHANGE_EMAIL, NOTIFICATIONS_PERMISSION } = SCREENS.USER_SETTINGS;

/** What the customer wants to hear of, and how. */
export function NotificationsScreen() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { data: client } = useClient();
  const clientId = client?.id ?? '';
  useFocusEffect(
    useCallback(() => registerEvent('profile_notifications_shown', { kk_id: clientId }), [clientId]),
  );
  const { marketing, order, updatePermissions } = usePushNotificationsContext();
  useEffect(() => {
    // The customer may come back from the phone's settings.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void updatePermissions();
    });
    return () => subscription.remove();
  }, [updatePermissions]);
  if (!client)
    return (
      <View style={[styles.screen, styles.waiting]}>
        <Loader color="g500" />
      </View>
    );
  const { notifications } = client;
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: Math.max(bottom, 16) }]}
    >
      <BackButton />
      <Section
        title={'Уведомления по\u00A0заказам'}
        explanation={
          'Будем присылать отклики, сообщения от\u00A0специалистов и\u00A0другую информацию по\u00A0заказам.'
        }
      >
        <SmsItem isOn={notifications.order.sms} clientId={clientId} />
        <Divider />
        <EmailItem client={client} isOn={notifications.order.email} />
        <Divider />
        <PushItem {...order} />
      </Section>
      <Section
        title="Рассылки"
        explanation={'Будем присылать уведомления по\u00A0заказам, советы специалистов и\u00A0скидки.'}
      >
        <EmailItem isMarketing client={client} isOn={notifications.marketing.email} />
        <Divider />
        <PushItem {...marketing} />
      </Section>
    </ScrollView>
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

type Channel = { type: 'sms' | 'email'; notification_type: string; clientId: string };

/** The switch waits until the customer's data say the same. */
function useToggled({ type, notification_type, clientId }: Channel) {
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
    onError: () => showFailure(),
  });
  return { isPending, change: (value: boolean) => mutate({ input: { type, value } }) };
}

function useMarketingEmail(clientId: string) {
  const onToggled = useToggled({ type: 'email', notification_type: 'marketing', clientId });
  const { mutate, isPending } = useSetNotificationsMktSubscriptionsMutation({
    onSuccess: (_answer, { input }) => onToggled(input.subscriptions.length > 0),
    onError: () => showFailure(),
  });
  const change = (isOn: boolean) =>
    mutate({ input: { subscriptions: isOn ? [{ id: '1', subscribed: true }] : [] } });
  return { isPending, change };
}

type RowProps = {
  title: string;
  /** What the row is pressed for, or shows. */
  trailing?: ReactNode;
  /** Stands there as well, but is pressed by itself: no button may lie in another. */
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

function SmsItem({ isOn, clientId }: { isOn: boolean; clientId: string }) {
  const { isPending, change } = useOrderChannel('sms', clientId);
  return (
    <Row
      title="СМС"
      control={
        isPending ? <Loader color="g500" /> : <Switcher aria-label="СМС" checked={isOn} onChange={change} />
      }
    />
  );
}

type EmailItemProps = { client: ClientInfo; isOn: boolean; isMarketing?: boolean };

function EmailItem({ client, isOn, isMarketing = false }: EmailItemProps) {
  const { g400 } = useTheme().colors;
  const { navigate } = useUserSettingsNavigation();
  const { id, email, isEmailConfirmed } = client;
  const order = useOrderChannel('email', id);
  const marketing = useMarketingEmail(id);
  const { isPending, change } = isMarketing ? marketing : order;
  const toggle = (
    <Switcher
      aria-label="Письма"
      checked={isOn}
      disabled={isMarketing && !isEmailConfirmed}
      onChange={change}
    />
  );
  return (
    <Row
      title="Письма"
      trailing={!email && <Icon24ChevronRight color={g400} />}
      control={email && (isPending ? <Loader color="g500" /> : toggle)}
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
