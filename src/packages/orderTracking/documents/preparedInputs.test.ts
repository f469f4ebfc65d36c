import { kit } from '../kit';
import { getNewSimInput } from './preparedInputs';

const input = { elementsCommande: [{ id: 'sim', actionSouhaitee: 'REMPLACEMENT' }] };
const ids = { orderId: 'o', pathId: 'p' };

/** A gateway that types the input as an object, or as one value. */
function gateway(areFieldsNamed: boolean, held: object | null = input) {
  const query = jest.fn(async ({ query: text }: { query: string }) => {
    if (/ input \{/.test(text) !== areFieldsNamed) return { errors: [{ message: 'Unknown selection' }] };
    const path = { idParcoursVente: 'p', _actions: { commanderNouvelleSim: { input: held } } };
    return { data: { consulterSuiviCommandeCommerciale: { parcours: [{ idParcoursVente: 'q' }, path] } } };
  });
  kit.setupGraphQl({ customClient: { query } as never });
  return query;
}

test.each([
  ['an object', true, 1],
  ['one value', false, 2],
])('a prepared input is read from a gateway that types it as %s', async (_, areFieldsNamed, requests) => {
  const query = gateway(areFieldsNamed);
  expect(await getNewSimInput(ids)).toEqual(input);
  expect(query).toHaveBeenCalledTimes(requests);
});

test('no input is none, and a gateway that gives nothing fails', async () => {
  gateway(true, null);
  expect(await getNewSimInput(ids)).toBeUndefined();
  kit.setupGraphQl({ customClient: { query: async () => ({ errors: [{ message: 'Refused' }] }) } });
  await expect(getNewSimInput(ids)).rejects.toThrow('Refused');
});
