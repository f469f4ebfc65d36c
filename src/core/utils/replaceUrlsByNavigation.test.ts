/*
 * Checks that remote content has its link addresses swapped for press handlers, while what tags
 * say of each link is gathered in a list. Handler and list share one entry per link, so the tests
 * look at the returned tree and at what a press passes on.
 */
import type { JsonML } from '@/core/types/JsonML';

import { replaceUrlsByNavigation } from './replaceUrlsByNavigation';

test('links and buttons lose their address at any depth, and the rest stays', () => {
  const content: JsonML = [
    'View',
    { flexable: true },
    ['Link', { to: 'zuvep://boutique', inline: true }, 'Voir'],
    ['Box', {}, ['Button', { to: 'zuvep://forfait', analytics: { position: '2' } }, 'Changer']],
  ];
  expect(replaceUrlsByNavigation(content, () => {})).toEqual({
    jsonML: [
      'View',
      { flexable: true },
      ['Link', { inline: true, onClick: expect.any(Function) }, 'Voir'],
      ['Box', {}, ['Button', { onClick: expect.any(Function) }, 'Changer']],
    ],
    analyticsList: [{}, { position: '2' }],
  });
});

// Identity matters here, not equality: whoever completes an entry of the list later must find the
// additions in what the press hands over.
test('a press tells the address and the very entry of the list', () => {
  const onLink = jest.fn();
  const button: JsonML = ['Button', { to: 'zuvep://forfait', analytics: { position: '2' } }, 'Changer'];
  const { jsonML, analyticsList } = replaceUrlsByNavigation(button, onLink);
  const [, { onClick }] = jsonML as [string, { onClick(): void }];
  onClick();
  const [url, entry] = onLink.mock.lastCall as unknown[];
  expect(url).toBe('zuvep://forfait');
  expect(entry).toBe(analyticsList[0]);
});

test('a link is found wherever it stands, and what cannot be read is passed over', () => {
  const link = ['Link', { to: 'zuvep://boutique', analytics: 'haut' }, 12, null, ' €'];
  // `Box` has no attributes, so its first child stands in their place. The inner list has no tag
  // and is opened up: `View` stays, the loose object goes. The text given as `analytics` is no
  // record and leaves an empty entry.
  const content = ['Box', link, [['View'], { title: 'Perdu' }]] as unknown as JsonML;
  expect(replaceUrlsByNavigation(content, () => {})).toEqual({
    jsonML: ['Box', {}, ['Link', { onClick: expect.any(Function) }, '12', ' €'], ['View', {}]],
    analyticsList: [{}],
  });
});
