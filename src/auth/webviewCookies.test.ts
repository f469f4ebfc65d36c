import { cookies } from '@/platform/cookies';

import { createCorlaneCookieManagerList, setWebViewCookie } from './webviewCookies';

const inAnHour = expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}GMT\+00:00$/);

test.each([
  [
    'TGC=1; Path=/cas; Domain=.valmorin.example; Expires=Wed, 21 Oct 2026 07:28:00 GMT; Secure',
    {
      name: 'TGC',
      value: '1',
      path: '/cas',
      domain: '.valmorin.example',
      expires: '2026-10-21T07:28:00.000GMT+00:00',
    },
  ],
  ['TGC=1; path=/cas; Expires=soon', { name: 'TGC', value: '1', expires: inAnHour }],
  ['TGC=a=b; Path=/', { name: '', value: '', path: '/', expires: inAnHour }],
])('reads %s', (text, cookie) => {
  expect(createCorlaneCookieManagerList({ CORLANE_COOKIES: [text] })).toEqual([cookie]);
});

test('of two sets that overlap the later one remains, where the sign-on and the web pages look for it', async () => {
  const ATK = { name: 'AUTHORIZE_ID', value: 'token', domain: 'valmorin.example' };
  await Promise.all([
    setWebViewCookie({ CORLANE_COOKIES: ['old=1', 'nameless=a=b'] }),
    setWebViewCookie({ CORLANE_COOKIES: ['TGC=1'], ATK }),
  ]);
  await expect(cookies.read('https://account.valmorin.example')).resolves.toEqual({
    TGC: '1',
    AUTHORIZE_ID: 'token',
  });
  await expect(cookies.read('https://help.valmorin.example')).resolves.toEqual({ AUTHORIZE_ID: 'token' });
});
