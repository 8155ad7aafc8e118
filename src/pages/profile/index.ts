export { createProfilePages } from './createProfilePages';
