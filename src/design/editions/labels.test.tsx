/*
 * Checks stickers, tags, table rows, badges and headers in the editions that `inEveryEdition`
 * supplies: their colours, what a press does, and which of the given contents are drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { inEveryEdition } from '@/testing/inEveryEdition';

inEveryEdition((edition, name) => {
  const { Badge, InfoBlockHeader, ListItem, Sticker, TableTd, TableTr, Tag, Text } = edition;

  // Styles are compared as strings, so the case of the hex letters matters. An unknown variant has
  // to look like the default and not lose its background.
  it.each([
    [{}, '#25465F', '#FFFFFF'],
    [{ variant: 'SECONDARY' }, '#0C7B91', '#FFFFFF'],
    [{ variant: 'TERTIARY' }, '#25465F', '#FFFFFF'],
    [{ variant: 'unknown' as never }, '#25465f', '#FFFFFF'],
    [{ alert: 'ERROR' }, '#D42D02', '#FFFFFF'],
    [{ outlined: true }, '#FFFFFF', '#25465F'],
  ] as const)('a sticker with %o is %s, and written in %s', (props, background, front) => {
    render(
      <Sticker testID="it" {...props}>
        Promo
      </Sticker>,
    );
    expect(screen.getByTestId('it')).toHaveStyle({ backgroundColor: background });
    expect(screen.getByText('Promo')).toHaveStyle({ color: front });
  });

  // Only `shopBanner` keeps the variant's colour in the text; elsewhere a white sticker is written
  // in the tertiary colour.
  it('writes a white sticker in its colour where the edition does so', () => {
    render(
      <Sticker variant="SECONDARY" inverted>
        Promo
      </Sticker>,
    );
    expect(screen.getByText('Promo')).toHaveStyle({ color: name === 'shopBanner' ? '#0C7B91' : '#25465F' });
  });

  it('removes a tag by its cross, and shows it again when it becomes deletable again', () => {
    const onClick = jest.fn();
    const tag = (deletable: boolean) => (
      <Tag deletable={deletable} onClick={onClick}>
        Filtre
      </Tag>
    );
    render(tag(true));
    fireEvent.press(screen.getByLabelText('Retirer Filtre'));
    expect(screen.queryByText('Filtre')).toBeNull();
    expect(onClick).toHaveBeenCalledTimes(1);
    // Passing through false is what brings the tag back; another render with true would not change
    // `deletable`.
    screen.rerender(tag(false));
    screen.rerender(tag(true));
    expect(screen.getByText('Filtre')).toBeOnTheScreen();
  });

  // The cell gets a bare number, which React Native cannot draw outside a text, so finding "3"
  // shows that it was wrapped. The press on it has to reach the row around it.
  it('expands a row of a table, and writes numbers as texts', () => {
    render(
      <TableTr expandable expanded="Détail">
        <TableTd>{3}</TableTd>
      </TableTr>,
    );
    expect(screen.queryByText('Détail')).toBeNull();
    fireEvent.press(screen.getByText('3'));
    expect(screen.getByText('Détail')).toBeOnTheScreen();
  });

  // A row that expands keeps the press for itself and acts as a button; otherwise it acts as a
  // link and calls `onClick`.
  it.each([
    [false, 1],
    [true, 0],
  ])('a row of a table that expands (%s) reports a press %i times', (expandable, times) => {
    const onClick = jest.fn();
    render(
      <TableTr expandable={expandable} onClick={onClick}>
        <TableTd>Commande</TableTd>
      </TableTr>,
    );
    fireEvent.press(screen.getByRole(expandable ? 'button' : 'link'));
    expect(onClick).toHaveBeenCalledTimes(times);
  });

  // A count of 0 must not be drawn in place of the children.
  it('shows the children of a badge that counts nothing', () => {
    render(<Badge content={0}>Aucun</Badge>);
    expect(screen.getByText('Aucun')).toBeOnTheScreen();
  });

  // Children of a list item take the place of its description; with a title and no children, the
  // description is drawn.
  it('draws the parts of items and headers that are given', () => {
    render(
      <>
        <ListItem description="Remplacée">Un contenu</ListItem>
        <ListItem title="Titre" description="Description" />
        <InfoBlockHeader customIcon={<Text>Image</Text>}>Une information</InfoBlockHeader>
      </>,
    );
    expect(screen.queryByText('Remplacée')).toBeNull();
    for (const text of ['Un contenu', 'Titre', 'Description', 'Image', 'Une information'])
      expect(screen.getByText(text)).toBeOnTheScreen();
  });
});
