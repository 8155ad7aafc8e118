// Menu rows whose actions are handled by the menu's screen.
import type { ComponentType } from 'react';
import {
  type ActionRowProps,
  Icon24FiOrderContextMenuReport,
  Icon24FiPhone,
  Icon24FiProfile,
  showFailure,
  TOKENS,
  TouchableAction,
} from '@libs/uikit-rn';
import { callPhoneNumber } from '@platform/phone-calls';

const row = (text: string, Icon: ComponentType<{ color: string }>) =>
  function PlainAction({ onPress, ...rowProps }: ActionRowProps) {
    return (
      <TouchableAction
        {...rowProps}
        leading={<Icon color={TOKENS.colors.g100} />}
        onPress={() => onPress?.()}
      >
        {text}
      </TouchableAction>
    );
  };

export const ActionOpenProfile = row('Посмотреть профиль', Icon24FiProfile);
export const ActionComplainAboutProfile = row('Пожаловаться', Icon24FiOrderContextMenuReport);
export const ActionComplainAboutReview = ActionComplainAboutProfile;

const Call = row('Позвонить специалисту', Icon24FiPhone);

export const ActionCallSpec = ({ phone, onPress, ...rowProps }: ActionRowProps & { phone: string }) => (
  <Call
    {...rowProps}
    onPress={() => {
      onPress?.();
      callPhoneNumber(phone).catch(({ message }: Error) => showFailure(message));
    }}
  />
);
