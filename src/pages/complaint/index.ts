export { createComplainAboutProfileStack } from './createComplainAboutProfileStack';
