import { test } from '../fixtures';
import { enter } from '../signIn';

test('A former customer goes from his home to a line that has ended', async ({ phone }) => {
  await enter(phone, 'georges', 'Plus tard');
  await phone.press('Voir plus');
  await phone.press('Voir ma dernière ligne');
  await phone.see('Obtenir mon code RIO');
});
