import { invoiceContract } from './invoiceContract';
import { oauth2 } from './oauth2';

test.each([
  [{ access_token: 'a', refresh_token: 'r', id_token: 'i', expires_in: 3600, token_type: 'Bearer' }, true],
  [{ access_token: 'a' }, true],
  [{ access_token: '', refresh_token: 'r', id_token: 'i', expires_in: 3600 }, false],
  [{ error: 'invalid_grant', error_status: 400 }, false],
  ['<html>', false],
])('%j brings tokens: %s', (answer, brings) => {
  expect(oauth2(answer)).toBe(brings);
});

const contract = {
  id: '1',
  typeLigne: 'MOBILE',
  abonnement: { dateActivation: '2026-05-04', libelle: 'N&VOX', offreKelmar: true },
  contratAppaireSarvo: { id: '2' },
};

test.each<[string, unknown, boolean]>([
  ['no contract', [], true],
  ['a contract', [contract], true],
  ['a field that invoices do not know', [{ ...contract, __typename: 'Contrat' }], false],
  [
    'an unknown field of the plan',
    [{ ...contract, abonnement: { ...contract.abonnement, offre: {} } }],
    false,
  ],
  ['a null', [{ ...contract, numeroTel: null }], false],
  ['a contract without its kind', [{ id: '1' }], false],
])('invoices take %s: %s', (_, contracts, taken) => {
  expect(invoiceContract(contracts)).toBe(taken);
});
