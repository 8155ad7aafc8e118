// What the publish button and its screen tell each other.

export type OrderCreateStatus = 'idle' | 'loading' | 'success' | 'error';

/** Why an order was not published. */
export type PublishFailureInfo = {
  /** "server_error" when the request failed; otherwise the server's own reason: "duplicate", "unspecified", "forbidden". */
  type: string;
  error_message: string;
  header: string;
  text: string;
};

/** The server has looked at the order and refused it. */
export const isPublishError = (type: string): boolean => type !== 'server_error';
