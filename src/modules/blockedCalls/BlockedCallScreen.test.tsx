/*
 * Walks through the blocked calls screen twice within the whole app, and checks the tags sent, the
 * route reached by the return button and the fields of the page tag.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { flag } from '@/core/config/tables/flag';
import { TagCoType } from '@/core/tags/enums';
import { getRouteName, navigate } from '@/navigation/navigate';
import { tagManager } from '@/platform/tagManager';
import { showLine } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';

test('each visit tags its page once, and the return button ends on the management of the line', async () => {
  const stores = await showLine(new Operator(), '81001002', 'HomeScreen');
  // The route exists only behind this toggle, so it has to be on before the first navigation.
  act(() =>
    stores.distantConfigStore.setDistantToggles([{ name: flag.ENABLE_BLOCKED_CALLS, enabled: true }]),
  );
  const send = jest.spyOn(tagManager, 'send');
  // Other screens send tags through the same spy, so only those of this page are counted.
  const pageTags = () => send.mock.calls.flat().filter(({ page }) => page === 'Liste_appels_bloques');

  // The visit's number is also the expected total: 1 tag after the first, 2 after the second.
  for (const visit of [1, 2]) {
    await act(async () => navigate('BlockedCallScreen'));
    const returnButton = await screen.findByTestId('blockedCallsCta');
    expect(pageTags()).toHaveLength(visit);
    await act(async () => fireEvent.press(returnButton));
    expect(getRouteName()).toBe('ManageLineScreen');
    await act(async () => navigate('HomeScreen'));
  }
  expect(pageTags()[0]).toMatchObject({
    event: TagCoType.PAGE,
    univers: 'Offre',
    client_id_contrat: '81001002',
    pageVariante: '[aucunAppel=false]',
  });
});
