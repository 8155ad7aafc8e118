export type { Observable, Subscription, SubscriptionFactory } from './observable';
export { Rtp, SOCK_CLOSE_EVENT, SOCK_OPEN_EVENT } from './Rtp';
export { createRtp, initRtp, rtp } from './rtpClient';
export { RtpConnectionProvider, useRtpConnectionSelector } from './RtpConnectionProvider';
export { useRtp } from './useRtp';
export { useSubscription } from './useSubscription';
