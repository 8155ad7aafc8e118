/**
 * The texts about missing permissions. Pass on these objects themselves, not copies, because they are compared by
 * identity.
 */
export const PermissionError = {
  none: { title: '', subtitle: '' },
  docs: { title: 'Разрешите доступ к файлам', subtitle: 'Без этого прикрепить документ не получится' },
  gallery: { title: 'Разрешите доступ к галерее', subtitle: 'Без этого прикрепить фото не получится' },
  camera: { title: 'Разрешите доступ к камере', subtitle: 'Без этого сделать фото не получится' },
};
export type PermissionErrorState = (typeof PermissionError)[keyof typeof PermissionError];
