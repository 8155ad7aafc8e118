import { NBSP } from '@core/russian';
import { BannedProfileCard, BannedProfileFooter, useAnalytics } from '@entities/order-chats';
import { SCREENS, SheetScreen, useFocusEffect, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, DeprecatedHeading, useBottomPadding, useStyleSheet } from '@libs/uikit-rn';

const warning = [
  `Мы${NBSP}заблокировали специалиста из-за подозрительного поведения.`,
  `Не отправляйте ему${NBSP}деньги и${NBSP}данные банковской карты.`,
  `Если уже${NBSP}это сделали, напишите в${NBSP}поддержку`,
].join(' ');

/** Warns about a blocked specialist, instead of opening their chat or profile. */
export function BannedProfileOrderBottomSheet() {
  const styles = useStyleSheet(sheet);
  const paddingBottom = useBottomPadding();
  const { params } = useVeltoRoute<typeof SCREENS.ORDER.BAN_PROFILE>();
  const { orderId, profile } = params;
  const { onBannedProfileShown, onBannedProfileActionClicked } = useAnalytics(params);
  const { navigateAsGoBack } = useVeltoNavigation();
  useFocusEffect(onBannedProfileShown);
  /** The chat replaces this screen, so that closing it returns to where the warning was shown. */
  const writeToSupport = () =>
    navigateAsGoBack(SCREENS.ROOT.SUPPORT_CHAT_SCREEN, {
      intercomOrderId: orderId || null,
      fromSection: 'banned_prep',
    });
  return (
    <SheetScreen contentStyle={{ paddingBottom }}>
      {(close) => (
        <>
          <DeprecatedHeading size="m" style={styles.title}>
            Не работайте с этим специалистом
          </DeprecatedHeading>
          <BannedProfileCard
            withHorizontalPadding
            showTopDivider={false}
            avatar={profile.avatar}
            name={profile.name}
            contentText={warning}
            footer={
              <BannedProfileFooter
                {...params}
                onWriteToSupportClick={writeToSupport}
                onActiveBtnClick={() => {
                  close();
                  onBannedProfileActionClicked('want_another_prep');
                }}
              />
            }
          />
        </>
      )}
    </SheetScreen>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  title: { marginBottom: spaces[6], paddingHorizontal: spaces[6] },
}));
