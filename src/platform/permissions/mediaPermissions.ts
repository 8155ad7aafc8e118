/** Since Android 13, each type of media has its own permission. */
export const mediaPermissions = (apiLevel: number) =>
  apiLevel < 33
    ? (['android.permission.READ_EXTERNAL_STORAGE'] as const)
    : (['android.permission.READ_MEDIA_IMAGES', 'android.permission.READ_MEDIA_VIDEO'] as const);
