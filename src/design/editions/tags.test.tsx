/*
 * Draws the components that content from outside can name, with texts, pictures and unsuitable
 * attributes, and looks for text that ends up outside a Text element. The same checks run on the
 * tags of content and of banners. Wrong values are built once, by kind of property, and then tried
 * on all components of a set; a component that throws fails its test as well.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { bannerTags } from './bannerTags';
import { remoteContentTags } from './remoteContentTags';

// Some of them move.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Properties by their kinds; those of one kind are given together. */
const kinds = {
  names: `alert align background backgroundColor color direction format iconLeft iconName level position sender size
    src status type typo variant`,
  numbers: `activeIndex amount backgroundHeight codeSize contentSize count deadline defaultPage gap height length level
    marginSize max maxLength min numberOfLines offset oldAmount pageSize percent secondValue size step value width`,
  flags: `arrow checked circled closeable deletable disabled displayMenu error expandable extended horizontal inverted
    loading small tile`,
  lists: 'colors data edges end matrix overlap style suggestions validationRules',
  handlers:
    'buttonClick closable ctaOnClick event getSuggestions matching onChange onClick onClose onCompleted',
  contents: `action avatar badge bodyItems button content customIcon description expanded footer headerItems help label
    text title`,
};

/** The second is a name that no table of ours holds, though every object inherits something under it. */
const wrongValues = ['abc', 'constructor', '12', 0, ['Text', {}], { fr: 'Texte' }];

/**
 * Six kinds times six values make 36 sets. Within a set, all names of the kind carry the same
 * value. The names are split at any whitespace because the lists run over several lines.
 */
const wrongAttributes = Object.values(kinds).flatMap((names) =>
  wrongValues.map((value) => Object.fromEntries(names.split(/\s+/).map((name) => [name, value]))),
);

type Drawn = string | { type: string; children: Drawn[] | null };

/** A browser shows these; the phone does not, and complains. */
function bareTexts(nodes: Drawn | Drawn[] | null): string[] {
  // A drawing may be nothing, one node or, for a fragment, several; all become a list here.
  return [nodes ?? []].flat().flatMap((node) => {
    if (typeof node === 'string') return [node];
    // Nothing below a Text can be bare, so the search stops there. A view holding 'a' and a Text
    // with 'b' yields only 'a'.
    return node.type === 'Text' ? [] : bareTexts(node.children);
  });
}

describe.each([
  ['content', remoteContentTags],
  ['banners', bannerTags],
])('Tags of %s', (_name, tags) => {
  /** Dialogs, alerts and folds show what they hold. */
  const draw = (tag: string, attributes = {}, content: ReactNode[] = []) =>
    render(
      tags.draw(tag, { active: true, display: true, open: true, ...attributes }, content, 0)!,
    ).toJSON() as Drawn | null;

  it.each(['TesseraColor', 'SpacerSize', 'getColorStyle', 'IconName', 'constructor', 'toString'])(
    '%s is none',
    (name) => expect(tags.draw(name, {}, [], 0)).toBeUndefined(),
  );

  it.each([...tags.components])('%s can be drawn as it arrives', (tag, Component) => {
    // Drawn directly, without any properties; the draws below go through tags.draw, which filters
    // attributes and wraps texts where the tag needs it.
    expect(bareTexts(render(<Component />).toJSON() as Drawn | null)).toEqual([]);
    expect(bareTexts(draw(tag, {}, ['Texte']))).toEqual([]);
    // The picture keeps the two texts from being joined, so a holder has to wrap each of them
    // separately.
    expect(bareTexts(draw(tag, {}, ['Avant', tags.draw('Icon', {}, [], 1), 'après']))).toEqual([]);
    for (const attributes of wrongAttributes) expect(bareTexts(draw(tag, attributes))).toEqual([]);
  });

  it('a dialog can be closed', async () => {
    draw('Modal', { title: 'Bienvenue' }, ['Bonjour']);
    fireEvent(screen.getByTestId('modal-outside'), 'responderRelease', {});
    // The dialog keeps its own active state here, so the release outside really closes it; the
    // second lets the closing finish.
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(screen.queryByText('Bonjour')).toBeNull();
  });

  it.each(['View', 'Button', 'Title', 'ListItem'])('%s shows its text', (tag) => {
    // The two pieces must be found as one text. A View gets them joined and wrapped in a single
    // Text, while a Title receives them as they are.
    draw(tag, {}, ['Bonjour ', 'Camille']);
    expect(screen.getByText('Bonjour Camille')).toBeOnTheScreen();
  });
});
