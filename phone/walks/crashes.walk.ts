import { takenRecords } from '../../operator/backends/eventLog';
import { expect, test } from '../fixtures';
import { startNew } from '../signIn';

test('The event log hears of a promise whose failure nothing caught, without its secrets', async ({
  operator,
  phone,
}) => {
  await startNew(phone);
  phone.android.rejectUnheard('Nobody took https://mail.example/boite?token=secret-77');
  await phone.wait(3000);
  await phone.leave();
  const records = JSON.stringify([...operator.remember(takenRecords).values()]);
  expect(records).toContain('Nobody took https://mail.example/boite');
  expect(records).not.toContain('secret-77');
});
