import { render } from '@testing-library/react-native';

import { bannerTags } from './bannerTags';
import { remoteContentTags } from './remoteContentTags';

// Some of them move.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Names that no table of ours holds, though every object inherits one under this name. */
const strange = Object.fromEntries(
  ['align', 'color', 'format', 'iconName', 'level', 'size', 'status', 'typo', 'variant'].map((name) => [
    name,
    'constructor',
  ]),
);

describe.each([
  ['content', remoteContentTags],
  ['banners', bannerTags],
])('Tags of %s', (_name, tags) => {
  it.each(['TesseraColor', 'SpacerSize', 'getColorStyle', 'IconName', 'constructor', 'toString'])(
    '%s is none',
    (name) => expect(tags.has(name)).toBe(false),
  );

  it.each([...tags])('%s can be drawn as it arrives', (_tag, Component) => {
    expect(() => render(<Component />)).not.toThrow();
    expect(() => render(<Component {...strange}>Texte</Component>)).not.toThrow();
  });
});
