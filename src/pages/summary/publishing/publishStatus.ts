// The statuses exchanged between the publish button and its screen.

export type OrderCreateStatus = 'idle' | 'loading' | 'success' | 'error';

/** The reason why an order wasn't published. */
export type PublishFailureInfo = {
  /**
   * "server_error" if the request failed; otherwise the server's reason: "duplicate", "unspecified" or "forbidden".
   */
  type: string;
  error_message: string;
  header: string;
  text: string;
};

/** The server has checked the order and refused it. */
export const isPublishError = (type: string): boolean => type !== 'server_error';
