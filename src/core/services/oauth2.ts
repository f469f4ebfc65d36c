import * as z from 'zod/mini';

/** An empty one would let somebody in who then could ask for nothing. */
const token = z.string().check(z.minLength(1));

/** The sign-on server's answer to a request for tokens. An error answer has no access token. */
export const oauth2 = z.looseObject({
  access_token: token,
  refresh_token: z.optional(token),
  id_token: z.optional(token),
  /** In seconds. */
  expires_in: z.optional(z.number()),
});

export type OAuth2Answer = z.infer<typeof oauth2>;
