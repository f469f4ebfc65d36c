import { updateAppConfig } from '@/core/config/appConfig';

import { generateAuthorizeUrl } from './authorize';

test('asks for a code with seven parameters, the missing ones too, and a verifier per attempt', () => {
  updateAppConfig({
    parameters: { inappbrowser_authorize_tmpl_hint: 'a b', inappbrowser_authorize_tmpl: '' },
  });
  const attempts = [generateAuthorizeUrl(), generateAuthorizeUrl()];
  for (const { url, codeVerifier } of attempts) {
    expect(codeVerifier).toMatch(/^[\w-]{43,128}$/);
    expect(url).toMatch(
      /^https:\/\/sso\.valmorin\.example\/authorize\?client_id=ardex&code_challenge=[\w-]{43}&code_challenge_method=S256&redirect_uri=zuvep%3A%2F%2Fauth&response_type=code&tmpl=&tmpl_hints=a\+b$/,
    );
  }
  expect(attempts[0]!.codeVerifier).not.toBe(attempts[1]!.codeVerifier);
  expect(attempts[0]!.url).not.toBe(attempts[1]!.url);
});
