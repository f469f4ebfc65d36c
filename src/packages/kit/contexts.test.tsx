import { renderHook } from '@testing-library/react-native';

import { TagProvider, useTags } from '.';

test('a tag is sent whenever its condition turns true, and never because it changed', () => {
  const tags = { sendTags: jest.fn() };
  const { rerender } = renderHook(([page, enabled]: [string, boolean]) => useTags({ page }, enabled), {
    initialProps: ['loading', false],
    wrapper: ({ children }) => <TagProvider value={tags}>{children}</TagProvider>,
  });
  rerender(['first', true]);
  rerender(['changed', true]);
  rerender(['loading', false]);
  rerender(['second', true]);
  expect(tags.sendTags.mock.calls).toEqual([[{ page: 'first' }], [{ page: 'second' }]]);
});
