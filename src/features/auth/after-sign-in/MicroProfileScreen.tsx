import { NBSP } from '@core/russian';
import { useClient } from '@entities/client';
import { useFocusEffect, useVeltoNavigation } from '@libs/navigation';
import {
  Button,
  createStyleSheet,
  DeprecatedTypography,
  Icon16Check,
  Icon24ArrowRight,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { useAuthAppContext } from '../flow/AuthAppProvider';
import { goToMainScreen } from '../flow/goToMainScreen';
import { FlowScreen } from './FlowScreen';
import { MicroProfile } from './MicroProfile';
import { MissingCustomer } from './MissingCustomer';
import { trackPageAuthMyProfileShown, trackRegistrationPassed } from './trackers';

/** Shows a new customer the card that specialists will see. */
export function MicroProfileScreen() {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const navigation = useVeltoNavigation();
  const { data: customer } = useClient();
  const authType = useAuthAppContext(({ authStrategyType }) => authStrategyType);
  useFocusEffect(trackPageAuthMyProfileShown);

  if (!customer) return <MissingCustomer />;
  function confirm() {
    trackRegistrationPassed(authType ?? 'phone');
    goToMainScreen(navigation);
  }
  const check = <Icon16Check width={16} height={16} color={colors.success500} />;
  return (
    <FlowScreen
      title="Так вас будут видеть специалисты"
      titleTestID="profile_title"
      footer={
        <Button
          fullWidth
          color="veltoBrand"
          testID="auth_microprofile_submit"
          trailing={<Icon24ArrowRight color={colors.g100} />}
          onPress={confirm}
        >
          Всё хорошо
        </Button>
      }
    >
      <MicroProfile
        ref={markSensitive}
        testID="profile_name"
        profileName={customer.name}
        source={{ uri: customer.avatar }}
        credits={[
          { title: 'Телефон подтверждён', icon: check },
          { title: 'На Велто недавно', icon: check },
        ]}
        style={styles.card}
      />
      <DeprecatedTypography size="m" color="g450" style={styles.explanation}>
        Имя, фото и контакты можно будет изменить в{NBSP}профиле
      </DeprecatedTypography>
    </FlowScreen>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  card: { marginTop: spaces[6], marginHorizontal: grids.containerHorizontalContent },
  explanation: { marginTop: spaces[4], marginHorizontal: grids.containerHorizontalText },
}));
