import { type RefObject, useRef, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { Button, Divider, TOKENS } from '@libs/uikit-rn';
import { deleteCopy } from '@platform/files';
import {
  CHAT_EVENTS,
  type ChatHandlers,
  type ChatProps,
  eventReporter,
  type MessageImage,
  useMutateRef,
  useNotifyIsTyping,
  validateFiles,
} from '../core';
import { useOptions } from '../options/useOptions';
import { AttachButton } from './AttachButton';
import { ImagesPreview } from './ImagesPreview';
import { MessageInput } from './MessageInput';
import { PhotoSheet } from './PhotoSheet';
import { addPhotos, type PickedFile, toMessageImage } from './pickedPhotos';
import { useDraft } from './useDraft';

/** Lets the chat's screen control the input. */
export type ChatHandles = {
  setText: ReturnType<typeof useDraft>[1];
  focusInput: () => void;
  blurInput: () => void;
};

type Written = {
  /** Trimmed. Empty if only photos are sent. */
  text: string;
  files?: Record<string, PickedFile>;
  images?: MessageImage[];
};

export type MessageSenderProps = {
  chatProps: ChatProps;
  chatHandles?: RefObject<ChatHandles | null>;
  /** Disables the text field. */
  disabled?: boolean;
  /** Missing while nothing can be sent. */
  onSubmit?: (written: Written) => void;
  onPermissionError: ChatHandlers['permissionErrorHandler'];
  style?: StyleProp<ViewStyle>;
};

/** The photos of the next message. */
function usePickedPhotos() {
  const { imageValidation } = useOptions().behaviour;
  const [photos, setPhotos] = useState<readonly PickedFile[]>([]);
  // The phone's picker may be open for a while, so new photos are added to those selected by then.
  const add = usePersistCallback((picked: PickedFile[]) => {
    const totalSize = photos.reduce((sum, { size }) => sum + size, 0);
    const [accepted, rejected] = validateFiles(picked, imageValidation, {
      totalFiles: photos.length,
      totalSize,
    });
    if (rejected.length > 0)
      eventReporter.report({
        type: CHAT_EVENTS.SENDER_FILES_REJECTED,
        level: 'INFO',
        details: { validationErrors: rejected },
      });
    setPhotos(addPhotos(photos, accepted));
  });
  const remove = (photo: PickedFile) => {
    setPhotos(photos.filter((each) => each !== photo));
    deleteCopy(photo.uri);
  };
  return { photos, add, remove, clear: () => setPhotos([]) };
}

/** The input for a message and its photos. */
export function MessageSender({
  chatProps,
  chatHandles,
  disabled,
  onSubmit,
  onPermissionError,
  style,
}: MessageSenderProps) {
  const { behaviour, labels, layout, swap } = useOptions();
  const field = useRef<TextInput>(null);
  const [text, setText] = useDraft(chatProps);
  const { photos, add, remove, clear } = usePickedPhotos();
  useNotifyIsTyping(chatProps, text);
  useMutateRef(
    chatHandles,
    { setText, focusInput: () => field.current?.focus(), blurInput: () => field.current?.blur() },
    [],
  );

  const isWritten = text.trim() !== '' || photos.length > 0;
  const submit = () => {
    // The button is about to disappear with the focus. After a tap, this would only open the phone's keyboard again.
    if (Platform.OS === 'web' && document.activeElement?.matches(':focus-visible')) field.current?.focus();
    onSubmit?.({
      text: text.trim(),
      ...(photos.length > 0 && {
        files: Object.fromEntries(photos.map((photo) => [photo.key, photo])),
        images: photos.map(toMessageImage),
      }),
    });
    setText('');
    clear();
  };

  return (
    <View style={[styles.sender, style]}>
      <ImagesPreview photos={photos} onRemove={remove} />
      <Divider />
      <MessageInput
        ref={field}
        value={text}
        disabled={disabled}
        placeholder={labels.senderPlaceholder}
        maxLength={behaviour.sender.maxLength}
        maxNumberOfLines={behaviour.sender.maxLines}
        allowFontScaling={layout.allowFontScaling}
        onChangeText={(typed) => setText(typed)}
        insetLeading={layout.sender.insetActions}
        leading={
          <PhotoSheet onPicked={add} onPermissionError={onPermissionError}>
            {(open) => <AttachButton Icon={swap.ActionsButtonIcon} onPress={open} />}
          </PhotoSheet>
        }
        insetTrailing={layout.sender.insetSubmitButton}
        trailing={
          onSubmit &&
          isWritten && (
            <Button size="s" iconOnly color="g500" aria-label="Отправить" onPress={submit}>
              <swap.SubmitButtonIcon color={TOKENS.colors.g100} />
            </Button>
          )
        }
      />
    </View>
  );
}

// The photos give way to the text.
const styles = StyleSheet.create({ sender: { flexShrink: 1 } });
