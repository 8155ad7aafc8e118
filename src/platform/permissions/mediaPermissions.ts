/** Since Android 13 there is one for each kind of media. */
export const mediaPermissions = (apiLevel: number) =>
  apiLevel < 33
    ? (['android.permission.READ_EXTERNAL_STORAGE'] as const)
    : (['android.permission.READ_MEDIA_IMAGES', 'android.permission.READ_MEDIA_VIDEO'] as const);
