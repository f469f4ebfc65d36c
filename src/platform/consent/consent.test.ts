import { ownConsent } from './ownConsent';

test('choices are told and kept once all questions are answered', async () => {
  const answers = ['Accepter', 'Refuser', 'Accepter'];
  const consent = ownConsent(async () => answers.shift() ?? null);
  const updated = jest.fn();
  consent.on('consentUpdated', updated);
  await consent.openCentre({ title: 'Vie privée', startsOnVendors: false });
  const record = { PRIVACY_VEN_101: '1', PRIVACY_VEN_33: '0', PRIVACY_VEN_102: '1' };
  expect(updated.mock.calls).toEqual([[record]]);
  expect(JSON.parse(await consent.asJson())).toEqual(record);

  answers.push('Refuser');
  await consent.openCentre({ title: 'Vie privée', startsOnVendors: true });
  expect(updated).toHaveBeenCalledTimes(1);
});
