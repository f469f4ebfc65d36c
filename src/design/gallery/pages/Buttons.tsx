/*
 * Shows the application's buttons: first one specimen for each variant, then the cases that do not
 * depend on the variant, such as a long label or an icon alone. The variants are read from
 * ButtonVariant, so a new one appears without a change here.
 */
import { Button, ButtonList, ButtonVariant, IconName } from '../../app';
import type { Specimen } from '../Chapter';

const nothing = () => undefined;

/**
 * Puts one variant through its normal, icon, loading and disabled states, with the variant's value
 * as caption.
 */
const states = (variant: ButtonVariant): Specimen => [
  variant,
  <ButtonList key={variant}>
    <Button variant={variant} onClick={nothing}>
      Recharger mon crédit
    </Button>
    <Button variant={variant} iconName={IconName.PLUS_CIRCLE} onClick={nothing}>
      Ajouter une option
    </Button>
    <Button variant={variant} loading onClick={nothing}>
      Chargement
    </Button>
    <Button variant={variant} disabled iconName={IconName.LOCK} onClick={nothing}>
      Indisponible
    </Button>
  </ButtonList>,
];

/**
 * Array.map also passes an index and the array, which states ignores because it takes one
 * parameter; a second, optional parameter there would receive the index.
 */
export const buttons: Specimen[] = [
  ...Object.values(ButtonVariant).map(states),
  ['Sans variante', <Button>Valider</Button>],
  [
    'Texte long',
    <Button variant="CONVERSION" iconName={IconName.SHOPPING_BAG}>
      Confirmer ma commande et payer les frais de mise en service
    </Button>,
  ],
  ['Icône seule', <Button variant="SECONDARY" iconName={IconName.PLUS} accessibilityLabel="Ajouter" />],
  [
    'disabled et loading',
    <Button disabled loading>
      Chargement
    </Button>,
  ],
];
