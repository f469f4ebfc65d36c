/*
 * Checks the messages, header, body and footer of the chat window in the editions supplied by
 * inEveryEdition. The helpers type and touchSend reach the footer's field and button through their
 * accessibility labels. The body's scrolling is observed by a spy on the prototype of ScrollView,
 * which has to be cleared at the right moments so that only the calls under test are counted.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { inEveryEdition } from '@/testing/inEveryEdition';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Votre message'), text);
/**
 * Sending is bound to the start of the touch, so the tests fire pressIn; a plain press stands for
 * the end of the same touch.
 */
const touchSend = () => fireEvent(screen.getByLabelText('Envoyer'), 'pressIn');

inEveryEdition((edition, name) => {
  const { ChatWindowBody, ChatWindowFooter, ChatWindowHeader, ChatWindowMessage, Link } = edition;
  // In these three editions a bubble is 200 wide with a left margin of 32, whoever sent it, so the
  // margins in the table below are not used.
  const narrow = ['offerChange', 'restitution', 'remoteContent'].includes(name);

  // An unknown sender such as OTHER gets the white bubble without a left margin; with no sender at
  // all there is no background either.
  it.each([
    ['BOT', '#4A667B', '#FFFFFF', { marginLeft: 32 }],
    ['CUSTOMER_ADVISOR', '#D3DADF', '#25465F', { marginLeft: 32 }],
    ['USER', '#FFFFFF', '#25465F', { marginRight: 32 }],
    ['OTHER', '#FFFFFF', '#25465F', { marginLeft: undefined }],
    [undefined, undefined, '#25465F', { marginLeft: undefined }],
  ])('a message from %s stands on %s, written in %s', (sender, backgroundColor, color, margin) => {
    render(
      <ChatWindowMessage sender={sender as never}>
        Voyez<Link>ici</Link>
      </ChatWindowMessage>,
    );
    const place = narrow ? { width: 200, marginLeft: 32 } : { width: undefined, ...margin };
    expect(screen.getByTestId('chat-bubble')).toHaveStyle({ backgroundColor, ...place });
    expect(screen.getByText('Voyez')).toHaveStyle({ color });
  });

  it('names the corners of its header, and hears them without an icon too', () => {
    const heard = { onReturnBack: jest.fn(), onOpenSubMenu: jest.fn() };
    // The left icon tsr-times is announced as Fermer. The menu corner gets no icon, and must still
    // be there and answer.
    render(<ChatWindowHeader iconLeft="tsr-times" {...heard} />);
    fireEvent.press(screen.getByLabelText('Menu'));
    expect(heard.onReturnBack).not.toHaveBeenCalled();
    fireEvent.press(screen.getByLabelText('Fermer'));
    expect(heard.onOpenSubMenu).toHaveBeenCalledTimes(1);
    expect(heard.onReturnBack).toHaveBeenCalledTimes(1);
  });

  it('shows a loader in place of the messages, and then goes to the latest', () => {
    const scrollToEnd = jest.spyOn(ScrollView.prototype, 'scrollToEnd');
    render(<ChatWindowBody isLoading>Bonjour</ChatWindowBody>);
    expect(screen.getByLabelText('Chargement en cours')).toBeOnTheScreen();
    expect(screen.queryByText('Bonjour')).toBeNull();
    // Calls made while the loader stood are dropped, so the one counted below comes from the
    // messages taking its place.
    scrollToEnd.mockClear();
    screen.rerender(<ChatWindowBody>Bonsoir</ChatWindowBody>);
    expect(screen.getByText('Bonsoir')).toBeOnTheScreen();
    expect(scrollToEnd).toHaveBeenCalledTimes(1);
  });

  it('grows without moving whoever reads an earlier message, until a new one comes', () => {
    render(<ChatWindowBody>Bonjour</ChatWindowBody>);
    const scrollToEnd = jest.spyOn(ScrollView.prototype, 'scrollToEnd').mockClear();
    const list = screen.getByTestId('chat-body');
    // A content height of 900 in a window of 500 puts the end at offset 400.
    const scrollTo = (y: number) =>
      fireEvent.scroll(list, {
        nativeEvent: {
          contentOffset: { y },
          contentSize: { height: 900 },
          layoutMeasurement: { height: 500 },
        },
      });
    const grow = () => fireEvent(list, 'contentSizeChange', 320, 1200);
    // Offset 390 is 10 short of the end and still counts as being there; 150 is 250 short and does
    // not. The spy is cleared after each scroll, so only the growth to 1200 can set a result to
    // true.
    const isFollowedAt = [400, 100, 150, 390].map((place) => {
      scrollTo(place);
      scrollToEnd.mockClear();
      grow();
      return scrollToEnd.mock.calls.length > 0;
    });
    expect(isFollowedAt).toEqual([true, false, false, true]);
    scrollTo(100);
    screen.rerender(<ChatWindowBody>Bonsoir</ChatWindowBody>);
    grow();
    // The last clearing came before the growth at 390, so that call is counted along with those
    // for the new message and the growth after it, though the reader was back at 100.
    expect(scrollToEnd).toHaveBeenCalledTimes(3);
  });

  it('sends what was typed once, and holds nothing afterwards', () => {
    const heard = { onChangeInput: jest.fn(), onSubmit: jest.fn() };
    render(<ChatWindowFooter name="chat" {...heard} />);
    type('Bonjour');
    expect(heard.onChangeInput.mock.calls).toEqual([[{ inputName: 'chat', inputValue: 'Bonjour' }]]);
    touchSend();
    // This completes the touch begun above and must not submit a second time.
    fireEvent.press(screen.getByLabelText('Envoyer'));
    expect(screen.getByLabelText('Votre message')).toHaveDisplayValue('');
    // An empty field is submitted too, with an empty inputValue.
    touchSend();
    expect(heard.onSubmit.mock.calls).toEqual([
      [{ inputName: 'chat', inputValue: 'Bonjour' }],
      [{ inputName: 'chat', inputValue: '' }],
    ]);
  });

  it('follows a later value, and sends nothing while it is disabled', () => {
    const onSubmit = jest.fn();
    render(<ChatWindowFooter defaultValue="Bon" />);
    expect(screen.getByLabelText('Votre message')).toHaveDisplayValue('Bon');
    screen.rerender(<ChatWindowFooter value="Bonsoir" disabled onSubmit={onSubmit} />);
    touchSend();
    expect(onSubmit).not.toHaveBeenCalled();
    expect(screen.getByLabelText('Votre message')).toHaveDisplayValue('Bonsoir');
  });
});
