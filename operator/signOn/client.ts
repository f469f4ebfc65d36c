/** The application, as it is registered at the sign-on. */
export const client = {
  id: 'ardex',
  redirectUri: 'zuvep://auth',
  template: 'ardex',
};

/** People are only sent on to the operator's own pages, or to the application. */
export const isOwnAddress = (address: string): boolean =>
  /^(https:\/\/([\w-]+\.)*valmorin\.example|zuvep:\/\/[\w.-]+)([/?#]|$)/.test(address);
