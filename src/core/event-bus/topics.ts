/**
 * What each topic carries. The room that handles a topic declares it, so that publishers are held to it:
 *
 *     declare module '@core/event-bus/topics' {
 *       interface Topics { 'order:refetch': { orderId: string } }
 *     }
 */
export interface Topics {}
