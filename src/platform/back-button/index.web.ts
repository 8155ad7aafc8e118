export { onBackPress } from './browserBack';
