export { DownloadingCodePushScreen } from './DownloadingCodePushScreen';
export { SplashPage } from './SplashPage';
export { MINIMUM_BACKGROUND } from './useCodePush';
