interface IdentityConfig {
  oauth: {
    domain: string;
    redirectSignIn: string;
    redirectSignOut: string;
    /** Shows a hosted page that ends at the redirect. */
    urlOpener: (url: string, redirectUrl: string) => Promise<unknown>;
  };
}

let config: IdentityConfig | undefined;

/** The identity service's client, as far as the app needs one: it shows the service's hosted pages. */
export const identityClient = {
  configure(given: IdentityConfig) {
    config = given;
  },

  /** `path` is below the service's own domain, such as "/logout". */
  async openHostedPage(path: string) {
    if (!config) throw new Error('The identity client is not configured');
    const { domain, redirectSignIn, urlOpener } = config.oauth;
    return urlOpener(`https://${domain}${path}`, redirectSignIn);
  },
};
