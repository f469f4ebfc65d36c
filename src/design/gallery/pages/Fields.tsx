/*
 * Shows text inputs, text areas, one-time codes and selects in their various states. Nearly all
 * are fixed elements with a literal value; the exception is the code field, which keeps state so
 * that a right and a wrong entry can both be tried.
 */
import { useState } from 'react';

import { IconName, Input, Otp, Select, SelectOption, Text, Textarea } from '../../app';
import type { Specimen } from '../Chapter';

/**
 * Switches on all the password rules at once for the field with the security gauge: 8 to 20
 * characters, with a special character, a digit, an upper-case and a lower-case letter.
 */
const everyRule = {
  length: { min: 8, max: 20 },
  specialChars: true,
  number: true,
  uppercase: true,
  lowercase: true,
};

/** The right code is 123456; the field is emptied after a wrong one, as after a refusal. */
function Code() {
  const [code, setCode] = useState('');
  // Holds the sentence shown under the field, and the error flag is derived from it. It is
  // replaced only when a code is complete, so after a refusal the message and the error remain
  // while a new code is typed.
  const [answer, setAnswer] = useState('');
  // Works on the code passed by onCompleted and not on the state, which may not yet hold the last
  // digit when this runs.
  const check = (complete: string) => {
    const isRight = complete === '123456';
    // The wording matters: the error flag looks for "pas", which only the refusal contains. After
    // 123450 the field is in error; after 123456, or before any answer, it is not. A new wording
    // has to keep that difference.
    setAnswer(isRight ? `${complete} est le bon code.` : `${complete} n’est pas le bon code.`);
    // Clearing the state empties the field, because it is the field's value; a right code stays
    // visible.
    if (!isRight) setCode('');
  };
  return (
    <>
      <Otp
        label="Code reçu par SMS"
        value={code}
        error={answer.includes('pas')}
        onChange={setCode}
        onCompleted={check}
      />
      <Text typo="has-text-centered">{answer}</Text>
    </>
  );
}

/**
 * The status specimens are made from a literal tuple, whose const assertion gives each status its
 * exact type instead of string. They share the same text, icon and help line, so the status is all
 * that changes between them.
 */
export const fields: Specimen[] = [
  ['Input', <Input placeholder="Nom" />],
  ['Avec un texte', <Input placeholder="Nom" defaultValue="Dupont" />],
  [
    'label, sample, required, help',
    <Input label="Numéro de ligne" sample="06 12 34 56 78" required help="Dix chiffres, sans indicatif" />,
  ],
  ['Icône', <Input placeholder="Identifiant" iconNameLeft={IconName.USER} />],
  ...(['success', 'warning', 'error', 'danger', 'default'] as const).map((status): Specimen => [
    `status ${status}`,
    <Input
      placeholder="Identifiant"
      defaultValue="0612345678"
      status={status}
      iconNameLeft={IconName.USER}
      help="Ce que dit la ligne d’aide"
    />,
  ]),
  ['disabled', <Input placeholder="Identifiant" disabled />],
  ['disabled, avec un texte', <Input placeholder="Identifiant" defaultValue="0612345678" disabled />],
  ['email : tapez « marie@g »', <Input placeholder="Adresse e-mail" type="email" />],
  [
    'password, securityGauge',
    <Input placeholder="Mot de passe" type="password" securityGauge validationRules={everyRule} />,
  ],
  ['search', <Input placeholder="Rechercher" type="search" defaultValue="facture" />],
  ['Textarea', <Textarea label="Commentaire" placeholder="Commentaire" maxLength={200} />],
  [
    'label au-dessus, help, status',
    <Textarea
      label="Commentaire"
      dynamicPlaceholder={false}
      sample="Le technicien est arrivé à l’heure"
      required
      help="Ce texte est trop court"
      status="error"
      value="Bien"
      iconNameRight={IconName.EXCLAMATION_CIRCLE}
    />,
  ],
  [
    'Textarea disabled',
    <Textarea label="Commentaire" value="Bien" maxLength={200} disabled customHeight={80} />,
  ],
  ['Otp : le bon code est 123456', <Code />],
  ['Otp disabled', <Otp label="Code reçu par SMS" value="123" disabled />],
  [
    'Select',
    <Select accessibilityLabel="Magasin" placeholder="Choisissez un magasin">
      <SelectOption label="Lyon" value="lyon" />
      <SelectOption label="Nantes" value="nantes" />
    </Select>,
  ],
  [
    'Select disabled',
    <Select accessibilityLabel="Magasin" selected="lyon" disabled>
      <SelectOption label="Lyon" value="lyon" />
    </Select>,
  ],
];
