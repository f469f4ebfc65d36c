import { expect, test } from './fixtures';
import { button, enter } from './signIn';

test.use({ expectedErrors: [/Failed to load resource/] });

test('The network test says what it needs, measures, fails and runs again', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const server = 'speed.valmorin.example';
  await enter(page, 'hugo', 'Plus tard');
  await phone.play('openLink', 'zuvep://ma-conso');
  await button(page, 'Tester mon réseau').click();
  await expect(page.getByText(/Vous êtes en Wi-Fi/)).toBeVisible();
  await button(page, 'Refuser').click();
  await page.getByRole('dialog').getByRole('button').last().click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'Lancer le test')).toBeDisabled();
  await keepPicture('network-wifi');

  await phone.play('network', { type: 'cellular' });
  await page.getByText('Autoriser la localisation').click();
  await page.getByRole('switch').hover();
  await keepPicture('network-location');
  await page.getByRole('switch').click();
  await button(page, 'Autoriser').click();
  await page.getByText('Modifier mes choix').click();
  // The centre asks about each vendor in turn, and about the measurement last.
  const measurement = page.getByText(/Mesurer la qualité du réseau mobile/);
  await expect(async () => {
    if (!(await measurement.isVisible())) await button(page, 'Refuser').click();
    await expect(measurement).toBeVisible({ timeout: 200 });
  }).toPass();
  await button(page, 'Accepter').click();

  operator.switches.turn({ on: server, do: 'slow', milliseconds: 120 });
  await button(page, 'Lancer le test').click();
  await expect(page.getByText(/^[5-9]\d\s%$/)).toBeVisible();
  await keepPicture('network-running');
  await expect(page.getByText(/^Latence\s: \d+\sms$/)).toBeVisible();
  await expect(page.getByText('Bon signal')).toBeVisible();
  await expect(page.getByText(/^[\d,]+\s[KM]o\/s$/)).toHaveCount(2);
  await expect(button(page, 'Voir les pannes en cours')).toBeVisible();

  operator.switches.turn({ on: `${server}/upload`, do: 'failing' });
  await button(page, 'Relancer le test').click();
  await expect(page.getByText("Le test n'a pas pu aller à son terme")).toBeVisible();
  await keepPicture('network-failure');

  // On Wi-Fi it would rate another network than the mobile one.
  await phone.play('network', { type: 'wifi' });
  await button(page, 'Relancer le test').click();
  await expect(page.getByText(/Vous êtes en Wi-Fi/)).toBeVisible();
  await phone.play('network', { type: 'cellular' });
  await button(page, 'Lancer le test').click();

  await phone.play('scriptNetworkTest', { download: 80, upload: 24, latency: 21, signal: -75, pace: 20 });
  await button(page, 'Relancer le test').click();
  await expect(button(page, 'Terminer')).toBeVisible();
  await expect(page.getByText('Signal excellent')).toBeVisible();
  await keepPicture('network-result');
  await page.getByText("Voir plus d'usages").click();
  await expect(page.getByText('Bon', { exact: true })).toHaveCount(6);
  await page.getByText(/Voir le réseau prévu/).scrollIntoViewIfNeeded();
  await keepPicture('network-further');
  await page.getByTestId('ctaSupport').click();
  await expect(button(page, 'Terminer')).toBeHidden();
  await phone.pressBack();
  await button(page, 'Terminer').click();
  await expect(button(page, 'Tester mon réseau')).toBeVisible();
});
