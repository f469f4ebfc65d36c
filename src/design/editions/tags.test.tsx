import { render } from '@testing-library/react-native';

import { bannerTags } from './bannerTags';
import { remoteContentTags } from './remoteContentTags';

// Some of them move.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe.each([
  ['content', remoteContentTags],
  ['banners', bannerTags],
])('Tags of %s', (_name, tags) => {
  it.each(['TesseraColor', 'SpacerSize', 'getColorStyle', 'IconName', 'constructor', 'toString'])(
    '%s is none',
    (name) => expect(tags.has(name)).toBe(false),
  );

  it.each([...tags])('%s can be drawn as it arrives, without anything and with a text', (_tag, Component) => {
    expect(() => render(<Component />)).not.toThrow();
    expect(() => render(<Component>Texte</Component>)).not.toThrow();
  });
});
