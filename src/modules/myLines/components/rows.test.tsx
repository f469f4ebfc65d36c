import { render, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import { StoresContext } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { openedPage, signedInStores } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { ManageAndSetupRow } from './ManageAndSetupRow';
import { ODR } from './ODR';
import { OptionList } from './OptionList';

async function show(row: ReactNode) {
  const stores = await signedInStores(new Operator(), '810010');
  render(<StoresContext value={stores}>{row}</StoresContext>);
  return stores;
}

test.each<[LineKind, string, number, string]>([
  [TypeLine.MOBILE, 'Options payantes', 1, '/options-mobile?contrat=7'],
  [TypeLine.FIXE, 'Options souscrites', 0, '/options-box?contrat=7'],
])('the options of a %s line are "%s"', async (typeLine, title, prices, page) => {
  const options = [{ label: 'Bouquet', price: 5.99, status: 'ACTIVE' }];
  const stores = await show(<OptionList typeLine={typeLine} options={options} contractId="7" />);
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.queryAllByLabelText('5€99 / mois')).toHaveLength(prices);
  await userEvent.press(screen.getByText('Voir mes options'));
  expect(await openedPage(stores)).toContain(page);
});

test.each<[LineKind, number, string]>([
  [TypeLine.MOBILE, 2, '/remboursements/mobile'],
  [TypeLine.KUBO5G, 2, '/remboursements/box'],
  [TypeLine.FIXE, 1, '/remboursements/box'],
])('a %s line has %i ways to a refund', async (typeLine, count, voucher) => {
  const stores = await show(<ODR typeLine={typeLine} contractId="7" />);
  const links = screen.getAllByText("Voir l'offre");
  expect(links).toHaveLength(count);
  await userEvent.press(links.at(-1));
  expect(await openedPage(stores)).toContain(voucher);
});

test.each([false, true])('a row leads to its page, and tells when that closes (hero: %s)', async (isHero) => {
  const onClose = jest.fn();
  const content = {
    isHero,
    infoHolder: true,
    infoLabel: 'Bon à savoir',
    actionDisplay: true,
    actionLabel: 'Changer',
    actionType: 'webview',
    actionLink: 'https://www.valmorin.example/utilisateur',
    onClose,
  } as const;
  const stores = await show(
    <ManageAndSetupRow
      content={content}
      currentIndex={0}
      boxLength={1}
      profileRightStatus={UserRight.DELEGATED}
    />,
  );
  expect(screen.getByText(isHero ? 'Bon à savoir' : 'Vos droits sur cette ligne')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Changer'));
  expect(await openedPage(stores)).toContain('/utilisateur');
  expect(onClose).not.toHaveBeenCalled();
  stores.webviewStore.close();
  stores.webviewStore.close();
  expect(onClose).toHaveBeenCalledTimes(1);
});
