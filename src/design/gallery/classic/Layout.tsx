/*
 * Builds the captioned layout examples: columns, rows, sections, containers and dividers. Plain
 * coloured cells and short texts stand in for content so that widths, gaps and alignment are
 * visible. A local helper turns a list of sizes into columns, and the remaining examples are
 * written out by hand.
 */
import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

export const layout = (edition: Classic): Specimen[] => {
  const { AutoLayout, Columns, ColumnsItem, Container, Divider, RowItem, Rows, Section, Text, View } =
    edition;
  // Makes one column per size, with its size printed inside. The colours alternate by index, so
  // cells([4, 8]) gives a grey cell and then a SECONDARY20 one. An undefined size is passed
  // through and shown as 'sans'; 0 would still print as 0. The index is the key because sizes can
  // repeat, as in [10, 10, 10].
  const cells = (sizes: (number | undefined)[]) =>
    sizes.map((size, index) => (
      <ColumnsItem key={index} size={size}>
        <View color={index % 2 ? 'SECONDARY20' : 'GREY30'}>
          <Text typo="has-text-centered">{size ?? 'sans'}</Text>
        </View>
      </ColumnsItem>
    ));
  // Most size lists add up to 12, such as 4 + 8 or 6 + 3 + 3. The inlined example goes to 30 on
  // purpose of contrast. The two containers sit in a fragment because an entry holds a single
  // element.
  return [
    ['Columns', <Columns>{cells([4, 8])}</Columns>],
    ['Columns sans taille', <Columns>{cells([undefined, undefined, undefined])}</Columns>],
    ['Columns gapless', <Columns gapless>{cells([1, 11])}</Columns>],
    ['Columns marginSize', <Columns marginSize={8}>{cells([3, 9])}</Columns>],
    ['Columns inlined', <Columns inlined>{cells([10, 10, 10])}</Columns>],
    [
      'ColumnsItem verticalCenter, centered, align',
      <Columns>
        <ColumnsItem size={6}>
          <View color="GREY30" style={{ height: 60 }} />
        </ColumnsItem>
        <ColumnsItem size={3} verticalCenter centered>
          <Text>Milieu</Text>
        </ColumnsItem>
        <ColumnsItem size={3} align="ALIGNED_END">
          <Text>Fin</Text>
        </ColumnsItem>
      </Columns>,
    ],
    [
      'Rows',
      <Rows>
        <RowItem>
          <Text>Un</Text>
        </RowItem>
        <RowItem>
          <Text>Deux</Text>
        </RowItem>
      </Rows>,
    ],
    [
      'Section, AutoLayout',
      <Section background="GREY_LIGHT">
        <Text>Un</Text>
        <Text>Deux</Text>
        <AutoLayout edges={['top']} edgeSize={24}>
          <Text>Trois</Text>
        </AutoLayout>
      </Section>,
    ],
    [
      'Container centered, pulledRight',
      <>
        <Container centered verticalPaddingless>
          <Text typo="has-text-centered">Au centre</Text>
        </Container>
        <Container pulledRight verticalPaddingless>
          <Text typo="has-text-right">À droite</Text>
        </Container>
      </>,
    ],
    [
      'Divider',
      <View style={{ gap: 16 }}>
        <Divider />
        <Divider content="ou" />
        <Divider iconName="tsr-check" backgroundColor="SECONDARY" textColor="WHITE" color="SECONDARY" />
      </View>,
    ],
  ];
};
