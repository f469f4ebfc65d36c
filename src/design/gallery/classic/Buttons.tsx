/*
 * Builds the captioned button examples, combining the three variants with icon, loading, disabled,
 * inverted, alert and small states.
 */
import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

const nothing = () => undefined;
/**
 * The const assertion keeps the literal types, so variant is one of three known strings and not
 * just string. Adding a name here adds both an entry and an inverted button.
 */
const variants = ['PRIMARY', 'SECONDARY', 'TERTIARY'] as const;

/**
 * The list of variants is walked twice: first spread into one entry per variant, then mapped
 * inside a single section for the inverted look.
 */
export const buttons = ({ Button, ButtonList, Section }: Classic): Specimen[] => [
  ...variants.map((variant): Specimen => [
    `Button ${variant}`,
    <ButtonList key={variant}>
      <Button variant={variant} onClick={nothing}>
        Suivre ma commande
      </Button>
      <Button variant={variant} iconName="tsr-truck" onClick={nothing}>
        Suivre ma commande
      </Button>
      <Button variant={variant} loading onClick={nothing}>
        Chargement
      </Button>
      <Button variant={variant} disabled iconName="tsr-lock">
        Indisponible
      </Button>
    </ButtonList>,
  ]),
  [
    'Button inverted',
    <Section background="TERTIARY">
      {variants.map((variant) => (
        <Button key={variant} variant={variant} inverted onClick={nothing}>
          {variant}
        </Button>
      ))}
      <Button inverted loading>
        Chargement
      </Button>
    </Section>,
  ],
  [
    'Button alert',
    <ButtonList>
      {(['SUCCESS', 'INFO', 'WARNING', 'ERROR'] as const).map((alert) => (
        <Button key={alert} alert={alert} onClick={nothing}>
          {alert}
        </Button>
      ))}
    </ButtonList>,
  ],
  ['Button small', <Button small>Valider</Button>],
];
