export { Flag } from './Flag';
export { flags } from './flags';
