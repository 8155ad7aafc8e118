/** Next to a message that its author has changed. */
export const EDITED_MESSAGE_STAMP = 'изменено';

// For screens that show what has been censored, or let people change and delete their messages.
export const CENSORED_MESSAGE_STAMP = 'изменено автоматически';
export const CENSORED_MESSAGE_TITLE = 'Оригинал сообщения:';
export const CONFIRM_DELETE_MESSAGE = 'Удалить сообщение?';
export const CONFIRM_CANCEL_EDIT_MESSAGE = 'Прервать редактирование?\nИзменения не будут сохранены.';
/** While somebody drags files over the chat. */
export const DEFAULT_DROPZONE_TEXT = 'Отпустите,\nчтобы прикрепить';
