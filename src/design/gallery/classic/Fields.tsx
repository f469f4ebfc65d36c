/*
 * Builds the captioned examples for text entry: inputs, autocomplete, text areas and one-time
 * codes, each fixed in one state by its props.
 */
import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

const towns = ['Bordeaux', 'Brest', 'Lille', 'Lyon', 'Marseille', 'Nantes', 'Paris'];
/**
 * Read against these rules, the sample password 'Soleil' has a capital but only 6 characters and
 * no digit, so the example mixes met and unmet conditions.
 */
const rules = { length: { min: 8, max: 20 }, number: true, uppercase: true };
/**
 * Long text for the growing text area. The sentence with its space is 55 characters, so four
 * copies make 220, and trim drops the final space to leave 219. That exceeds the 200 limit of the
 * plain Textarea example, but this one sets no maxLength.
 */
const story = 'Ma box redémarre plusieurs fois par jour depuis lundi. '.repeat(4).trim();

/**
 * The pattern accepts a 0 followed by nine digits, ten characters in total, which is why maxLength
 * is 10; change the two together.
 */
export const fields = ({ AutoComplete, Input, Otp, Textarea }: Classic): Specimen[] => [
  ['Input', <Input placeholder="Numéro de commande" />],
  [
    'Input customIconLeft, help',
    <Input
      customIconLeft="tsr-marker"
      placeholder="Adresse"
      defaultValue="12 rue des Lilas"
      help="Celle de la livraison"
    />,
  ],
  [
    'Input status, hasIcon',
    <Input
      hasIcon
      status="danger"
      placeholder="Code postal"
      defaultValue="750"
      help="Il manque deux chiffres."
    />,
  ],
  [
    'Input patternValidator',
    <Input hasIcon type="number" placeholder="Téléphone" patternValidator={/^0\d{9}$/} maxLength={10} />,
  ],
  ['Input disabled', <Input disabled placeholder="Pays" value="France" />],
  [
    'Input dataVerifies',
    <Input type="password" placeholder="Mot de passe" defaultValue="Soleil" dataVerifies={rules} />,
  ],
  [
    'AutoComplete displayMenu',
    <AutoComplete displayMenu customIcon="tsr-search" placeholder="Ville" data={towns} />,
  ],
  ['Textarea', <Textarea placeholder="Votre message" maxLength={200} />],
  [
    'Textarea qui grandit, iconName, status',
    <Textarea
      label="Panne"
      value={story}
      iconName="tsr-tools"
      status="success"
      statusIconName="tsr-check-circle"
      help="Merci pour ces précisions."
    />,
  ],
  [
    'Textarea disabled',
    <Textarea disabled label="Message" value="La conversation est terminée." customHeight={60} />,
  ],
  ['Otp', <Otp label="Code reçu par SMS" code="123" />],
  ['Otp error', <Otp error label="Code incorrect" code="1234" codeSize={4} />],
  ['Otp activated', <Otp activated label="Code accepté" code="123456" />],
];
