export { createQueue, type QueueCallbacks } from './createQueue';
export { onceFlag, promisifyStore } from './flag';
export { type Fetcher, gatherFields, tryRepeatedly } from './gatherFields';
export { logSender } from './logSender';
