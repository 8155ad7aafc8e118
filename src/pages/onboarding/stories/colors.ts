export const STORIES_BACKGROUND_COLOR = 'rgba(38, 39, 46, 1)';
