/**
 * The payload of each topic. Declare it in the module that handles the topic, and the compiler checks every publisher:
 *
 *     declare module '@core/event-bus/topics' {
 *       interface Topics { 'order:refetch': { orderId: string } }
 *     }
 */
export interface Topics {}
