import { render, screen, userEvent } from '@testing-library/react-native';

import { HtmlText } from './HtmlText';

const html = `
  <p>Avec <b>votre accord</b> &amp; celui de
  <a class="link" href="zuvep://partenaires?a=1&amp;b=2">nos <i>partenaires</i></a>.
  <!-- <p>nobody reads this</p> -->
  Et aussi&nbsp;:
  <ul><li>5 < 6<li>une<br>autre</li></ul></section>Fin`;

test('a text written in HTML reads as in a page, and tells of pressed links', async () => {
  const onLink = jest.fn();
  render(<HtmlText html={html} onLink={onLink} />);
  const lines = [
    'Avec votre accord & celui de nos partenaires. Et aussi\u00a0:',
    '5 < 6',
    'une\nautre',
    'Fin',
  ];
  for (const line of lines) expect(screen.getByText(line)).toBeOnTheScreen();
  expect(screen.getAllByText('•')).toHaveLength(2);
  await userEvent.press(screen.getByText('nos partenaires'));
  expect(onLink).toHaveBeenCalledWith('zuvep://partenaires?a=1&b=2');
});
