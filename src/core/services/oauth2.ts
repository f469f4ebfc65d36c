import * as z from 'zod/mini';

/** The sign-on server's answer to a request for tokens. An error answer has no access token. */
export const oauth2 = z.looseObject({
  access_token: z.string(),
  refresh_token: z.optional(z.string()),
  id_token: z.optional(z.string()),
  /** In seconds. */
  expires_in: z.optional(z.number()),
});

export type OAuth2Answer = z.infer<typeof oauth2>;
