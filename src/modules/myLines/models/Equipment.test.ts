import { TypeLine } from '@/core/enums';
import type { RenewalEligibility } from '@/core/types/contract';

import { Equipment } from './Equipment';

const fixed = (offreData?: string) => ({ typeLigne: 'FIXE', abonnement: { offreData } });
const products = [
  { type: 'DECODEUR', marque: 'Valmorin', modele: 'TV' },
  { type: 'IADONT', marque: 'Valmorin', modele: 'Zolv', photo: { href: 'zolv.png' } },
];

test('without a contract, there is no device', () => {
  expect(new Equipment()).toMatchObject({
    typeLine: TypeLine.NONE,
    ownerFullName: ' ',
    deviceFullModel: ' ',
    devicePhotoLink: '',
    maxResellPrice: 0,
    isEligibleToRenewal: false,
    isPreferentialOfferDatePassed: false,
    formattedPreferentialOfferDate: '',
  });
});

test.each([
  ['a plain box is the one that connects the home', fixed(), 'Valmorin Zolv', 'zolv.png'],
  ['a 4G box is the first product', fixed('4G'), 'Valmorin TV', ''],
])('%s', (_, raw, model, photo) => {
  expect(new Equipment(raw, products)).toMatchObject({ deviceFullModel: model, devicePhotoLink: photo });
});

test('a phone is worth what the best partner pays', () => {
  const items = [{ montantMax: 120 }, {}, { montantMax: 80 }];
  const mobileUsage = { produit: { marque: 'Solaro', libelle: 'Nova' }, produitPartenaire: { items } };
  const phone = new Equipment({ typeLigne: 'MOBILE', equipementsMobiles: { mobileUsage } });
  expect(phone).toMatchObject({ deviceFullModel: 'Solaro Nova', maxResellPrice: 120 });
});

test('dates of a renewal are shown as days, and said to have come or not', () => {
  const eligibilitesRenouvellement: RenewalEligibility = {
    dateTarifPreferentiel: '2020-03-01',
    dateEligibilitePrevisionnelleRenouvellement: '2999-03-01',
    messages: [{ code: 'AUTRE' }],
  };
  expect(new Equipment({ eligibilitesRenouvellement })).toMatchObject({
    formattedPreferentialOfferDate: '01/03/2020',
    isPreferentialOfferDatePassed: true,
    formattedNextChangeDeviceDate: '01/03/2999',
    isPrevisionalEligibilityDatePassed: false,
    renewalStatus: 'AUTRE',
  });
});
