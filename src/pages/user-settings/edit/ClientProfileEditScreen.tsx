import { useIsMutating, useQueryClient } from '@tanstack/react-query';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
import {
  type ClientInfo,
  useClient,
  useClientOptimisticUpdate,
  useSetClientDataMutation,
  useUploadClientImage,
} from '@entities/client';
import { getPhotoForUpload } from '@entities/wizard-files';
import { nameValidator, useValidator } from '@features/auth';
import { FilePickerScreen } from '@libs/files';
import { SCREENS, useFocusEffect, useOwnSheet } from '@libs/navigation';
import {
  Avatar,
  AvatarSizes,
  Button,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Icon24Camera,
  Icon24ChevronDown,
  Icon24Mail,
  Icon24PhoneCall,
  Input,
  Loader,
  showFailure,
  showToast,
  Skeleton,
  useStyleSheet,
  useTheme,
  useWindowInsets,
  Waiting,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { BackButton, CONFIRM_ADDRESS, DefaultItem } from '../components';
import {
  getErrorMessage,
  trackProfileErrorReceived,
  trackProfileNameSubmitted,
  trackProfileShown,
  trackProfileUploadAvatarClicked,
} from '../trackers';
import { useUserSettingsNavigation } from '../useUserSettingsNavigation';
import { ActionButtons } from './ActionButtons';

const { CHANGE_EMAIL, CHANGE_PHONE, GENDER_SELECT } = SCREENS.USER_SETTINGS;
const AVATAR_SIZE = 'xl';

/** Lets customers edit their data, sign out or delete the account. */
export function ClientProfileEditScreen() {
  const styles = useStyleSheet(sheet);
  const { bottom } = useWindowInsets();
  const { navigate } = useUserSettingsNavigation();
  const { data: client } = useClient();
  const clientId = client?.id;
  useFocusEffect(useCallback(() => trackProfileShown({ kk_id: clientId ?? null }), [clientId]));
  if (!client)
    return (
      <Waiting>
        <Skeleton style={styles.skeleton} />
      </Waiting>
    );
  return (
    <ScrollView
      testID="profile_edit_scroll_view"
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: Math.max(bottom, 16) }]}
    >
      <BackButton />
      <AvatarEdit client={client} />
      <NameEdit client={client} />
      <GenderEdit gender={client.gender} />
      <Contacts
        phonePretty={client.phonePretty}
        email={client.email}
        isEmailConfirmed={client.isEmailConfirmed}
        onPhonePress={() => navigate(CHANGE_PHONE)}
        onEmailPress={() => navigate(CHANGE_EMAIL)}
      />
      <ActionButtons clientId={client.id} />
    </ScrollView>
  );
}

function AvatarEdit({ client: { id: kk_id, avatar } }: { client: ClientInfo }) {
  const styles = useStyleSheet(sheet);
  const { g500 } = useTheme().colors;
  const cache = useQueryClient();
  const picker = useOwnSheet('dropdown/filePicker');
  const { mutate } = useUploadClientImage({
    onSuccess: () => cache.invalidateQueries({ queryKey: useClient.getKey() }),
    onError(error) {
      trackProfileErrorReceived({ kk_id, error_type: 'avatar', error_message: getErrorMessage(error) });
      showFailure('Не удалось загрузить фото');
      logger.error(
        {
          error,
          tags: ['#userSettings'],
          velto: { kklient: { id: kk_id } },
          event: { action: 'uploadClientImage' },
        },
        'Error upload photo on edit client',
      );
    },
  });
  const trackSource = (photo_source: 'device' | 'camera') => () =>
    trackProfileUploadAvatarClicked({ kk_id, photo_source });
  return (
    <View ref={markSensitive} style={styles.avatar}>
      <Avatar size={AVATAR_SIZE} img={{ uri: avatar }} />
      <Button
        iconOnly
        size="s"
        color="g200"
        aria-label="Изменить фото"
        style={styles.camera}
        onPress={picker.open}
      >
        <Icon24Camera color={g500} />
      </Button>
      <FilePickerScreen
        name={picker.name}
        cropping
        mimeTypes={[]}
        galleryTitle="Добавить из галереи"
        cameraTitle="Сделать снимок"
        onGalleryPressed={trackSource('device')}
        onCameraPressed={trackSource('camera')}
        onSelected={([photo]) => {
          if (photo) mutate({ file: getPhotoForUpload(photo.uri) });
        }}
      />
    </View>
  );
}

function NameEdit({ client }: { client: ClientInfo }) {
  const styles = useStyleSheet(sheet);
  const { id: kk_id, name: savedName } = client;
  const [text, setText] = useState(savedName);
  // The response to an earlier change must not overwrite what has been typed since.
  const [known, setKnown] = useState(savedName);
  if (known !== savedName) {
    setKnown(savedName);
    if (text.trim() === known.trim()) setText(savedName);
  }
  const { error, validate } = useValidator(nameValidator, { required: true });
  const cache = useQueryClient();
  const update = useClientOptimisticUpdate();
  const trackFailure = (error_message: string) =>
    trackProfileErrorReceived({ kk_id, error_type: 'name', error_message });
  const { isPending, mutate, variables } = useSetClientDataMutation({
    scope: { id: 'name' }, // one after another, so that the last one wins
    onMutate: () => trackProfileNameSubmitted({ kk_id }),
    onSuccess(_answer, { name } = {}) {
      void cache.invalidateQueries({ queryKey: useClient.getKey() });
      if (name) update('name', name, kk_id);
      showToast('Имя сохранено');
    },
    onError(failure) {
      trackFailure(getErrorMessage(failure));
      showToast('Не удалось сохранить имя, попробуйте ещё раз');
    },
  });
  const save = usePersistCallback(() => {
    const name = text.trim();
    const latest = (isPending && variables?.name) || savedName.trim();
    if (!error && name && latest && name !== latest) mutate({ name });
  });
  // The system's back button closes the screen without taking the focus from the field.
  useFocusEffect(useCallback(() => save, [save]));
  return (
    <View ref={markSensitive} style={styles.field}>
      <Input
        label="Имя"
        autoComplete="name"
        returnKeyType="send"
        value={text}
        invalid={Boolean(error)}
        help={error?.message}
        onChangeText={(typed) => {
          validate(typed);
          setText(typed);
        }}
        onBlur={() => (error ? trackFailure(error.message) : save())}
      />
    </View>
  );
}

const mutationKey = useSetClientDataMutation.getKey();
const genders = { male: 'Мужской', female: 'Женский' };

function GenderEdit({ gender }: Pick<ClientInfo, 'gender'>) {
  const styles = useStyleSheet(sheet);
  const { navigate } = useUserSettingsNavigation();
  const isSaving =
    useIsMutating({
      mutationKey,
      predicate: ({ state }) => Boolean((state.variables as { gender?: string } | undefined)?.gender),
    }) > 0;
  return (
    <Input
      fake
      fakeDisabled={isSaving}
      label="Пол"
      value={gender ? genders[gender] : 'Не указан'}
      trailing={isSaving ? <Loader color="g500" /> : <Icon24ChevronDown />}
      onPress={() => navigate(GENDER_SELECT)}
      style={styles.gender}
    />
  );
}

type ContactsProps = Pick<ClientInfo, 'phonePretty' | 'email' | 'isEmailConfirmed'> &
  Record<'onPhonePress' | 'onEmailPress', () => void>;

function Contacts({ phonePretty, email, isEmailConfirmed, onPhonePress, onEmailPress }: ContactsProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View ref={markSensitive} style={styles.contacts}>
      <DeprecatedHeading size="s" style={styles.heading}>
        Контакты
      </DeprecatedHeading>
      <DeprecatedTypography size="m" color="g450" style={styles.explanation}>
        {'Специалисты не\u00A0видят ваши контакты. Вы\u00A0сами выбираете, кому их\u00A0отправить.'}
      </DeprecatedTypography>
      <DefaultItem leading={<Icon24PhoneCall />} onPress={onPhonePress}>
        {phonePretty}
      </DefaultItem>
      <DefaultItem
        leading={<Icon24Mail />}
        onPress={onEmailPress}
        subtitle={
          email &&
          !isEmailConfirmed && (
            <DeprecatedTypography size="s" color="error300" style={styles.warning}>
              {`${CONFIRM_ADDRESS} — перейдите по ссылке в письме.`}
            </DeprecatedTypography>
          )
        }
      >
        {email ?? 'Почта не указана'}
      </DefaultItem>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  content: { flexGrow: 1, paddingHorizontal: spaces[6] },
  skeleton: {
    alignSelf: 'center',
    width: AvatarSizes[AVATAR_SIZE].width,
    height: AvatarSizes[AVATAR_SIZE].height,
  },
  avatar: { alignSelf: 'center', marginBottom: spaces[6] },
  camera: { position: 'absolute', right: -10, bottom: -10 },
  field: { marginBottom: spaces[4] },
  gender: { marginBottom: spaces[8] },
  contacts: { marginBottom: spaces[11] },
  heading: { marginBottom: spaces[2] },
  explanation: { marginBottom: spaces[4] },
  warning: { marginLeft: 34 },
}));
