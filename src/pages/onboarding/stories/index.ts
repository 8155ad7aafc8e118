export { Stories, type Story } from './Stories';
export { STORIES_BACKGROUND_COLOR } from './colors';
