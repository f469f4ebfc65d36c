/*
 * Shows the application's layout components: columns, rows, spacers, containers, sections and
 * dividers. Most of these draw nothing themselves, so tinted blocks made by a helper fill them and
 * make their edges visible. The captions give the props or the sizes on show.
 */
import {
  Column,
  Columns,
  Container,
  Divider,
  Icon,
  IconName,
  Row,
  Rows,
  Section,
  Spacer,
  SpacerSize,
  Text,
  View,
} from '../../app';
import type { Specimen } from '../Chapter';

/**
 * A tinted, padded block around a text or a number; in the columns specimens the number printed is
 * the column's size or its rank.
 */
const block = (text: string | number) => (
  <View backgroundColor="INFO_FADE" style={{ padding: 8 }}>
    <Text>{text}</Text>
  </View>
);
/**
 * Uses the size as React key, so one list may hold each size only once. That is why the 3, 6, 3
 * specimen maps just 3 and 6 and writes the last column out: a second 3 from the map would repeat
 * a key.
 */
const column = (size: number) => (
  <Column key={size} size={size}>
    {block(size)}
  </Column>
);

/**
 * A numeric TypeScript enum also holds reverse entries from number to name, and the Spacer
 * specimen has to drop them. Number(name) is NaN for a real name, which is kept, and a number for
 * a key such as "24", which is filtered out. Each remaining size is then drawn as a coloured bar 8
 * high and as wide as the size. The scrollable columns sit in a Section so that fullBleed has a
 * margin to run over.
 */
export const layout: Specimen[] = [
  [
    'Columns 3, 6, 3',
    <Columns>
      {[3, 6].map(column)}
      <Column size={3}>{block(3)}</Column>
    </Columns>,
  ],
  [
    'Columns, narrow, centrées',
    <Columns verticalAlign="ALIGNED_CENTER">
      <Column narrow>
        <Icon name={IconName.WIFI} size="medium" />
      </Column>
      <Column>
        <Text>La deuxième colonne prend la place qui reste, et son texte passe à la ligne.</Text>
      </Column>
      <Column narrow>
        <Icon name={IconName.ARROW_RIGHT} />
      </Column>
    </Columns>,
  ],
  [
    'Columns multiline',
    <Columns multiline>
      {[1, 2, 3, 4, 5].map((number) => (
        <Column key={number} size={6}>
          {block(number)}
        </Column>
      ))}
    </Columns>,
  ],
  [
    'Columns scrollable, fullBleed',
    <Section>
      <Columns scrollable fullBleed>
        {[1, 2, 3, 4].map((number) => (
          <Column key={number} size={6}>
            {block(number)}
          </Column>
        ))}
      </Columns>
    </Section>,
  ],
  [
    'Column offset',
    <Columns>
      <Column size={6} offset={3}>
        {block('6, après 3')}
      </Column>
    </Columns>,
  ],
  [
    'Rows',
    <Rows>
      <Row>{block('Première')}</Row>
      <Row>{block('Deuxième')}</Row>
    </Rows>,
  ],
  [
    'Spacer',
    Object.entries(SpacerSize)
      .filter(([name]) => isNaN(Number(name)))
      .map(([name, size]) => (
        <Columns key={name} verticalAlign="ALIGNED_CENTER">
          <Column size={2}>
            <Text level="THREE">{name}</Text>
          </Column>
          <Column>
            <Spacer
              horizontal
              size={Number(size)}
              style={{ height: 8, width: Number(size), backgroundColor: '#0C7B91' }}
            />
          </Column>
        </Columns>
      )),
  ],
  [
    'Container centered',
    <View backgroundColor="NEUTRAL_FADE">
      <Container centered>
        <Text>Au centre, avec une marge de 24</Text>
      </Container>
    </View>,
  ],
  [
    'Section NEUTRAL_FADE',
    <Section backgroundColor="NEUTRAL_FADE">
      <Text>Une section</Text>
    </Section>,
  ],
  ['Divider', <Divider />],
  ['Divider texte', <Divider content="ou" />],
  [
    'Divider icône',
    <Divider iconName={IconName.ARROW_DOWN} color="INFO" backgroundColor="INFO_FADE" textColor="INFO" />,
  ],
];
