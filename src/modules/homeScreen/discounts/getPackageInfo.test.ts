import { IconName } from '@/design/icons/iconNames';

import { getPackageInfo } from './getPackageInfo';

const { BOX_ZOLV, SIM_CARD, SUN_EURO } = IconName;

test.each([
  [0, undefined, true, 'Plus de lignes, plus de remises', 'Ajouter une ligne', SUN_EURO],
  [undefined, 5, false, 'Plus de lignes, plus de remises', 'Ajouter une ligne', SUN_EURO],
  [12, 0, true, 'Plus de lignes, plus de remises', 'Ajouter une ligne', SUN_EURO],
  [
    6,
    -4,
    true,
    'Vos remises\u00a0: -10,50\u00a0€/mois avec un forfait mobile de plus',
    'Ajouter un forfait mobile',
    SUN_EURO,
  ],
  [0, -4, false, 'Vos remises\u00a0: -10,50\u00a0€/mois avec une box', 'Ajouter une box', SUN_EURO],
  [0, 0, true, 'Et si votre mobile rejoignait votre box\u00a0?', 'Ajouter un forfait mobile', SIM_CARD],
  [0, 3, false, 'Et si vous passiez aussi à la box Valmorin\u00a0?', 'Ajouter une box', BOX_ZOLV],
])('discounts of %s, %s proposed, a box: %s', (total, proposed, hasBox, title, buttonText, iconName) => {
  const info = getPackageInfo(total, proposed, hasBox, -10.5);
  expect(info).toMatchObject({ title, buttonText, iconName });
  expect(info.description === '').toBe(iconName !== SUN_EURO);
});
