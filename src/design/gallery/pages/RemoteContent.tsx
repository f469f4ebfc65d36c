/*
 * Draws one tree of remote content twice, as a component and as the markup made from it.
 */
import { useEffect, useState } from 'react';

import type { ContentNode } from '@/core/utils/remoteContent';
import { toHTML, toView } from '@/packages/contentConverter';

import { Text } from '../../app';
import type { Specimen } from '../Chapter';

const content: ContentNode = [
  'Box',
  [
    'BoxContent',
    { style: { gap: 12 } },
    ['Title', { level: 'THREE' }, 'La fibre arrive'],
    ['p', 'Votre adresse peut être raccordée dès ce mois-ci.'],
    ['Button', { to: 'https://www.valmorin.example/fibre' }, 'Tester mon adresse'],
  ],
];

/**
 * Made once, outside of rendering: a new component type on each render would make React remount
 * the content.
 */
const Content = toView(content);

function Markup() {
  const [markup, setMarkup] = useState('');
  // A failed conversion is shown as text in place of the markup. `void` keeps the promise from
  // being returned, as React expects a cleanup function or nothing.
  useEffect(() => void toHTML(content).catch(String).then(setMarkup), []);
  return <Text level="FOUR">{markup}</Text>;
}

export const remoteContent: Specimen[] = [
  ['toView', <Content />],
  ['toHTML', <Markup />],
];
