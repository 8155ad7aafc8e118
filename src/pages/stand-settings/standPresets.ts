import { type ApiEndpoints, defaultEndpoints, webSite } from '@core/endpoints';

/** The development servers' hosts come from the build settings. Without them, pressing a preset shows an error. */
const standOn = (api = '', web = ''): ApiEndpoints => ({
  gateEndpoint: api,
  rtpEndpoint: api && `${api}/socket.io`,
  logEndpoint: web,
});

export const STAND_ENDPOINTS = {
  master: standOn(process.env.EXPO_PUBLIC_STAND_MASTER_API, process.env.EXPO_PUBLIC_STAND_MASTER_WEB),
  daily: standOn(process.env.EXPO_PUBLIC_STAND_DAILY_API, process.env.EXPO_PUBLIC_STAND_DAILY_WEB),
  production: { ...defaultEndpoints, logEndpoint: webSite },
};

export type StandId = keyof typeof STAND_ENDPOINTS;

export const STAND_PRESETS: { standId: StandId; label: string }[] = [
  { standId: 'master', label: 'Change to master' },
  { standId: 'daily', label: 'Change to master-daily' },
  { standId: 'production', label: 'Change to production' },
];
