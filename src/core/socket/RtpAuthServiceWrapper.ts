type Options = {
  authEndpoint: () => Promise<string>;
  getToken: () => Promise<string | null>;
  fetchWithAuthentication: (address: string, init?: RequestInit) => Promise<Response>;
};

/** Gives the socket access to the session. */
export class RtpAuthServiceWrapper {
  constructor(private readonly options: Options) {}

  getAccessToken = (): Promise<string | null> => this.options.getToken();

  /** Any request renews an expired token. This is the smallest one the gateway supports. */
  revalidateToken = async (): Promise<void> => {
    const { authEndpoint, fetchWithAuthentication } = this.options;
    await fetchWithAuthentication(`${await authEndpoint()}/graphql`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ query: '{ __typename }' }),
    });
  };
}
