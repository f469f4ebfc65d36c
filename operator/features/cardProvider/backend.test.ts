/*
 * Runs the card provider's pages through the whole application, from the form that openCheckout
 * returns to the redirect after a choice. It checks that an altered form is refused, and that a
 * transaction keeps its first outcome.
 */
import { postedForm } from '@/core/webview/postedForm';

import { createApp } from '../../app';
import { Operator } from '../../operator';
import { openCheckout } from '.';

function open(onAccepted: () => boolean | void) {
  const operator = new Operator();
  const app = createApp(operator);
  const { url, fields } = openCheckout(operator, { label: 'Facture', amount: 12.5, onAccepted });
  const { uri, method, header: headers, body: encoded } = postedForm(url, fields);
  const path = uri.replace('https://', '/@');
  return {
    fields,
    post: async (body = encoded) => app.request(path, { method, headers, body }),
    choose: async (choice: string) =>
      (await app.request(`${path}/${fields[0]!.valeur}/${choice}`)).headers.get('Location'),
  };
}

test('the page shows the amount only to a form that was posted as it came', async () => {
  const { fields, post } = open(jest.fn());
  expect(await (await post()).text()).toMatch(/12,50.€/);
  // The values are encoded already. Encoding them again leaves the signature half decoded at the
  // provider, where it no longer matches.
  const encodedAgain = fields.map(({ nom, valeur }) => `${nom}=${encodeURIComponent(valeur)}`).join('&');
  expect((await post(encodedAgain)).status).toBe(400);
});

// The last column counts the calls of onAccepted. The second visit asks for 'OK' on purpose: even
// after a refusal it must neither change the outcome nor charge.
test.each([
  ['OK', true, 'OK', 1],
  ['OK', false, 'KO', 1],
  ['KO', true, 'KO', 0],
  ['ANNULE', true, 'ANNULE', 0],
])('%s, where the back end says %s, ends in %s for good', async (choice, isDue, outcome, charges) => {
  const onAccepted = jest.fn(() => isDue);
  const { choose, post } = open(onAccepted);
  expect(await choose(choice)).toContain(`paiement=${outcome}`);
  expect(await choose('OK')).toContain(`paiement=${outcome}`);
  expect(onAccepted).toHaveBeenCalledTimes(charges);
  expect((await post()).status).toBe(400);
});
