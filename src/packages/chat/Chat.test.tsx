/*
 * Plays whole chat sessions through the rendered screen, with the HTTP client and the host page
 * mocked and the clock faked. A test opens the chat, writes as the customer and queues what the
 * next poll returns, then compares the texts on screen with the requests recorded by the service
 * mocks. Time moves only when a test passes it, so polls, locks and countdowns can be checked to
 * the tenth of a second. The last test drives the store directly, around a single component.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import type { HttpOptions } from '@/core/http/httpClient';
import { packageSession } from '@/core/session/packageSession';

import { ChannelId, Chat } from '.';
import type { ChatHandle, ChatSetup } from '.';
import { IsTyping } from './components';
import { StoreContext } from './providers';
import { completeSetup } from './setup';
import { RootStore } from './stores';

/** The chat service, which each test plays by hand: the order of its responses is what is tested. */
const service = {
  preferences: jest.fn(),
  create: jest.fn(),
  send: jest.fn(),
  poll: jest.fn(),
  preview: jest.fn(),
};
/**
 * Jest lifts the jest.mock calls above the imports and lets their factories refer only to outer
 * variables whose names begin with 'mock', hence this second name. The factories read it inside
 * the request functions, since it isn't assigned yet when they run.
 */
const mockService = service;
/**
 * Read at each query() call, so a test can replace it before it opens the chat.
 */
let mockPageQuery = {};

jest.mock('@/platform/hostPage', () => ({ hostPage: { query: () => mockPageQuery } }));
jest.mock('@/core/http/httpClient', () => {
  // Awaiting the result lets a mock return a plain value or a promise, and a rejected promise
  // fails the request as the network would.
  const respond = async (results: unknown) => ({ data: { results: await results } });
  return {
    createHttpClient: () => ({
      async get(url: string, { params }: HttpOptions) {
        const { preferences, preview, poll } = mockService;
        // Whatever is neither preferences nor a preview counts as a poll, so a new GET address
        // would land in the poll mock unless it gets a case here.
        const ask = url.includes('/preferences/') ? preferences : url.endsWith('/preview') ? preview : poll;
        return respond(ask(url, params));
      },
      // Only the body reaches the mocks, so the tests can't check the address of a creation or a
      // send.
      post: async (url: string, body: object) =>
        respond((url.includes('/conversationsv2/') ? mockService.create : mockService.send)(body)),
    }),
  };
});

/**
 * Never reset, so built messages have distinct ids unless a test sets one itself or delivers the
 * same object again.
 */
let lastId = 0;
/**
 * The extra fields come last and can replace the defaults, id and participant included. An
 * adviser's message has isBot true like the bot's, and differs by isBotEncour, which is false.
 */
const from = (type: string, attachment: object, more = {}) => ({
  id: `m${++lastId}`,
  participant: { type, isBot: type !== 'user', updatedAt: new Date().toISOString() },
  attachment,
  isBotEncour: type !== 'adviser',
  ...more,
});
const says = (type: string, content: unknown, more = {}) => from(type, { type: 'text', content }, more);

/**
 * The async variant lets promise callbacks run between timers, and act applies the resulting React
 * updates. With no argument it only settles what is already due.
 */
const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
type Drawn = { props: { editable?: boolean; children?: string } };

const input = () => screen.getByLabelText('Votre message') as Drawn;
const isLocked = () => input().props.editable === false;
/**
 * Lists attempts in the order of the calls, including those whose request then failed.
 */
const sentTexts = () =>
  service.send.mock.calls.map(
    ([body]: [{ message: { attachment: { content: string } } }]) => body.message.attachment.content,
  );
/**
 * Texts come back in the order of the rendered tree, so comparing with an array checks positions
 * and duplicates as well as content.
 */
const shownTexts = (pattern: RegExp) =>
  screen.queryAllByText(pattern).map(({ props }: Drawn) => String(props.children));

/**
 * Lives outside the component, so it survives an unmount and lets a test open the chat a second
 * time with what the first left behind.
 */
let stored: Map<string, string>;
const storage = {
  getItem: (key: string) => stored.get(key),
  setItem: (key: string, value: string) => void stored.set(key, value),
  removeItem: (key: string) => void stored.delete(key),
};

/**
 * The given setup is spread last, so even an explicit undefined replaces a default. It returns
 * once the opening requests have had a chance to settle.
 */
async function open(setup: ChatSetup = {}) {
  const handle = createRef<ChatHandle>();
  const given = {
    channelId: ChannelId.APP,
    pathname: 'mobile',
    tokenClient: () => 'token',
    storage,
    ...setup,
  };
  render(<Chat ref={handle} setup={{ CHAT_API_URL: 'https://chat', ...given }} />);
  act(() => handle.current?.open());
  await pass();
  return handle;
}

/**
 * Goes through the real input and button, so the limits of the input component apply before
 * anything is sent.
 */
async function write(text: string) {
  fireEvent.changeText(input(), text);
  fireEvent(screen.getByLabelText('Envoyer'), 'pressIn');
  await pass();
}

/**
 * Queues one response, then lets a second pass, which is the wait that the default poll response
 * asks for. It needs a poll to fall due within that second; otherwise the response stays queued
 * for a later one.
 */
async function receive(...messages: unknown[]) {
  service.poll.mockReturnValueOnce({ messages, waitTime: 1 });
  await pass(1000);
}

/** The response of the next request comes when the test gives it. */
function hold(request: jest.Mock) {
  // The Promise constructor runs its callback at once, so settle is assigned before the returned
  // function can be called. Settling with a rejected promise makes the held request fail.
  let settle: (response: unknown) => void;
  request.mockReturnValueOnce(new Promise((resolve) => (settle = resolve)));
  return (response: unknown) => {
    settle(response);
    return pass();
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  stored = new Map([['chatPrivacy', 'true']]);
  mockPageQuery = {};
  // mockReset also drops the responses queued by an earlier test and the default behaviours, which
  // is why the defaults are set again below.
  Object.values(service).forEach((request) => request.mockReset());
  service.preferences.mockReturnValue({ welcomeMessage: 'Bienvenue', conversationTimeToLive: 30 });
  // Jest records a call before running its implementation, so the first conversation is 'chat1',
  // the second 'chat2', and a test can tell from the address which one is polled.
  service.create.mockImplementation(() => ({ chatId: `chat${service.create.mock.calls.length}` }));
  service.poll.mockReturnValue({ messages: [], waitTime: 1 });
});

describe('the start', () => {
  it('speaks the service’s protocol, and tags the opening and the first text once', async () => {
    const sendTags = jest.fn();
    await open({ univers: 'IM-Connexion-EC', sendTags });
    await receive(says('adviser', 'Oui ?', { id: 'first' }));
    await write('un');
    await write('deux');
    // Going to the menu and back must neither create another conversation nor repeat the opening
    // tag.
    fireEvent.press(screen.getByLabelText('Menu'));
    fireEvent.press(screen.getByLabelText('Retour'));
    await pass();

    expect(service.create.mock.calls).toEqual([[{ tokenClient: 'token' }]]);
    expect(service.poll).toHaveBeenLastCalledWith(
      'https://chat/messages/channel/app/conversations/chat1/NEWFORMAT/poll',
      {
        last_message_id: 'first',
        tokenClient: 'token',
        labelButton: 'IM-Connexion-EC',
      },
    );
    expect(service.send).toHaveBeenLastCalledWith({
      chatId: 'chat1',
      message: { attachment: { content: 'deux', type: 'text' } },
      memoryOptions: {
        memory: {
          token: 'token',
          botActuel: 'IM-Connexion-EC',
          chat_openingType: '',
          chat_openingCanale: 'app',
        },
        merge: false,
      },
    });
    // toMatchObject requires arrays of equal length, so a third tag would fail here.
    expect(sendTags.mock.calls).toMatchObject([
      ['click', { nomclic: 'Ouverture_fenetre' }],
      ['click', { nomclic: 'Premiere_action_utilisateur' }],
    ]);
  });

  // With a time to live of 30 minutes, 29 minutes resume the conversation and 31 create a second
  // one. A token on either side creates a second one even with no delay.
  it.each([
    { first: '', second: '', minutes: 29, created: 1 },
    { first: '', second: '', minutes: 31, created: 2 },
    { first: 'token', second: '', minutes: 0, created: 2 },
    { first: '', second: 'token', minutes: 0, created: 2 },
    { first: 'token', second: 'token', minutes: 0, created: 2 },
  ])(
    'resumes only a prospect’s conversation, for a prospect: %j',
    async ({ first, second, minutes, created }) => {
      await open({ tokenClient: first });
      screen.unmount();
      await pass(minutes * 60_000);
      await open({ tokenClient: second });
      expect(service.create).toHaveBeenCalledTimes(created);
    },
  );

  it('replaces a conversation that the service has forgotten, stored or open', async () => {
    await open({ tokenClient: () => '' });
    screen.unmount();
    // The second opening polls the stored 'chat1' first; its 404 is what leads to 'chat2'.
    service.poll.mockRejectedValueOnce({ response: { status: 404 } });
    await open({ tokenClient: () => '' });
    await pass();
    expect(service.poll.mock.lastCall).toContainEqual(expect.stringContaining('/chat2/'));

    // Locks the input, to show below that the replacement conversation doesn't inherit the lock or
    // the last message id.
    await receive(says('bot', 'texte 1', { isDisabledInput: true }));
    service.poll.mockRejectedValueOnce({ response: { status: 404 } });
    await pass(1000);
    expect(isLocked()).toBe(false);
    expect(service.poll).toHaveBeenLastCalledWith(
      expect.stringContaining('/chat3/'),
      expect.objectContaining({ last_message_id: '' }),
    );
    await receive(says('bot', 'texte 2'), says('bot', 'texte 3'));
    // What was already shown stays, and the new conversation doesn't add a second welcome.
    expect(shownTexts(/Bienvenue|texte/)).toEqual(['Bienvenue', 'texte 1', 'texte 2', 'texte 3']);
  });

  it('asks with the token of the moment, until the sign-out', async () => {
    let token = 'old';
    let renewal = Promise.resolve();
    // The first creation is refused with the token 'old', so the retry has to read the token again
    // rather than keep the one from the opening.
    service.create.mockRejectedValueOnce({ response: { status: 401 } });
    await open({ tokenClient: () => token, untilRenewed: () => renewal });
    token = 'new';
    fireEvent.press(screen.getByText('Réessayer'));
    await pass();
    let renew = () => {};
    // While this promise is pending the text must wait. The token changes before it resolves,
    // which proves that the token is read after the wait and not before.
    renewal = new Promise((resolve) => (renew = resolve));
    await write('un');
    expect(sentTexts()).toEqual([]);
    token = 'newest';
    renew();
    await pass();
    expect(service.create.mock.calls).toEqual([[{ tokenClient: 'old' }], [{ tokenClient: 'new' }]]);
    expect(service.poll.mock.lastCall).toContainEqual(expect.objectContaining({ tokenClient: 'newest' }));
    expect(service.send.mock.lastCall).toMatchObject([{ memoryOptions: { memory: { token } } }]);

    // Emptied first, so anything written to the storage after the end of the session would show up
    // in the assertion.
    stored.clear();
    packageSession.end();
    await write('deux');
    expect([sentTexts(), [...stored]]).toEqual([['un'], []]);
  });

  it('sends no text of blanks', async () => {
    await open();
    await write('  \n');
    await write(' un ');
    expect(sentTexts()).toEqual([' un ']);
  });

  // The second row writes a text that the history already contains. 'texte 1' must then appear at
  // both ends, five texts in all, because the old one isn't the echo of the new one.
  it.each([
    [['texte 1', 'texte 2'], 'texte 3'],
    [['texte 1', 'texte 2', 'texte 3', 'texte 4'], 'texte 1'],
  ])('shows the history %p whole, without the welcome and above %p', async (history, written) => {
    // Holding the first poll lets the customer write before the history has arrived.
    const respond = hold(service.poll);
    await open();
    await write(written);
    const messages = history.map((text, index) => says(index % 2 ? 'adviser' : 'user', text));
    await respond({ messages, waitTime: 1 });
    await receive(says('user', written));
    expect(shownTexts(/texte|Bienvenue|Conversation avec/)).toEqual([...history, written]);
  });

  // Content that can't be drawn, as in the 'list', only loses its own part. A 'loader', a
  // non-boolean isBot or an object in place of the array discards the whole welcome, while text
  // that isn't JSON is shown as it is.
  it.each([
    ['[{"type":"text","content":"Salut"},{"type":"list","content":{}}]', 1],
    ['[{"type":"text","content":"Salut"},{"type":"loader","content":""}]', 0],
    ['[{"type":"text","content":"Salut","isBot":"oui"}]', 0],
    ['{"type":"text","content":"Salut"}', 0],
    ['Salut', 1],
  ])('judges the welcome as a whole: %s', async (welcomeMessage, count) => {
    service.preferences.mockReturnValue({ welcomeMessage });
    await open();
    expect(screen.queryAllByText('Salut')).toHaveLength(count);
  });

  it('only previews a journey on a web page that asks for it', async () => {
    mockPageQuery = { journeyReferenceName: 'a', userId: 'b', environmentSlug: 'c', previewData: 'd' };
    service.preview.mockReturnValue({ messages: [says('bot', 'Aperçu')] });
    // The explicit undefined removes the 'mobile' pathname that the helper gives by default.
    await open({ pathname: undefined });
    await pass(20_000);
    expect(screen.getByText('Aperçu')).toBeTruthy();
    expect([isLocked(), service.preview.mock.calls.length, service.preferences.mock.calls.length]).toEqual([
      true,
      1,
      0,
    ]);
  });
});

describe('the customer’s texts', () => {
  it('wait in their order for the conversation, and show once beside their echoes', async () => {
    // With the creation held there is no chat id yet: both texts must show at once, yet leave only
    // after 'late' is given, in the order they were written.
    const create = hold(service.create);
    await open();
    await write('texte 1');
    await write('texte 2');
    expect(shownTexts(/texte/)).toEqual(['texte 1', 'texte 2']);
    await create({ chatId: 'late' });
    await receive(says('user', 'texte 1'), says('user', 'texte 2'), says('bot', 'texte 3'));
    expect(sentTexts()).toEqual(['texte 1', 'texte 2']);
    expect(shownTexts(/texte|Bienvenue/)).toEqual(['Bienvenue', 'texte 1', 'texte 2', 'texte 3']);
  });

  it('are each marked by their own request', async () => {
    await open();
    await receive(says('adviser', 'Oui ?'));
    const respond = hold(service.send);
    await write('texte 1');
    await write('texte 2');
    // Only the first send was held, so this failure belongs to 'texte 1', and the mark must stand
    // below it and not below 'texte 2'.
    await respond(Promise.reject(new Error('Network Error')));
    expect(shownTexts(/texte|nvoyé/)).toEqual(['texte 1', 'Message non envoyé.', 'texte 2']);
  });

  it('show a reply’s title, and send its value', async () => {
    await open();
    await receive(
      from('bot', { type: 'buttons', content: { title: '?', buttons: [{ title: 'Oui', value: 'yes' }] } }),
    );
    fireEvent.press(screen.getByText('Oui'));
    await receive(says('user', 'yes'), says('bot', 'Bien'));
    // The echo carries the value 'yes'. The pattern would match it, so its absence shows that the
    // title stays on screen in its place.
    expect([sentTexts(), shownTexts(/Oui|yes/)]).toEqual([['yes'], ['Oui', 'Oui']]);
  });

  it('are neither empty nor longer than the limit', async () => {
    await open();
    await write('');
    await write('a'.repeat(151));
    expect(sentTexts()).toEqual([]);
  });

  it('lock the input until the assistant answers, for ten seconds at most', async () => {
    await open();
    await write('un');
    await receive(says('user', 'un'));
    // One second went by in receive, so this reaches 9.9 seconds after the send, and the next 100
    // ms complete the ten. The customer's own echo doesn't release the lock.
    await pass(8900);
    expect(isLocked()).toBe(true);
    await pass(100);
    expect(isLocked()).toBe(false);

    await write('deux');
    // A lock set by the message itself outlasts the ten seconds, until a message comes without the
    // flag.
    await receive(says('bot', 'Patientez', { isDisabledInput: true }));
    await pass(20_000);
    expect(isLocked()).toBe(true);
    await receive(says('bot', 'Voilà'));
    expect(isLocked()).toBe(false);

    // A failed send releases the input at once, as no answer will follow.
    service.send.mockRejectedValueOnce(new Error('Network Error'));
    await write('trois');
    expect(isLocked()).toBe(false);
  });
});

it('keeps a countdown and what is being written during a visit to the menu', async () => {
  await open();
  // The service's clock may differ from the phone's.
  const participant = { isBot: true, updatedAt: new Date(Date.now() - 20_000).toISOString() };
  // The message is dated 20 seconds back, but the countdown of 30 starts when it is received: 10
  // seconds on the conversation and 5 in the menu leave 15. Counted from its date, it would
  // already be over.
  await receive(from('bot', { type: 'timer', content: '30' }, { participant }));
  fireEvent.changeText(input(), 'À demi');
  await pass(10_000);
  fireEvent.press(screen.getByLabelText('Menu'));
  await pass(5000);
  fireEvent.press(screen.getByLabelText('Retour'));
  await pass();
  expect(screen.getByRole('timer')).toHaveTextContent(/0m15s/);
  expect(screen.getByDisplayValue('À demi')).toBeOnTheScreen();
});

describe('polling', () => {
  // The wait is in seconds: 2 gives polls at 0, 2 and 4 within the five seconds. A negative,
  // textual or absent wait stops the loop after the first poll, and a send then adds one at once.
  it.each([
    [2, 3],
    [-1, 1],
    ['2', 1],
    [undefined, 1],
  ])('follows a wait of %p, and starts again with a send', async (waitTime, polls) => {
    service.poll.mockReturnValue({ messages: [], waitTime });
    await open();
    await pass(5000);
    expect(service.poll).toHaveBeenCalledTimes(polls);
    await write('un');
    expect(service.poll).toHaveBeenCalledTimes(polls + 1);
  });

  it('never overlaps, and leaves no timer behind', async () => {
    const [first, second] = [hold(service.poll), hold(service.poll)];
    await open();
    await write('un');
    expect(service.poll).toHaveBeenCalledTimes(1);
    // A wait of -1 alone would end the loop; the second poll comes from the text that was sent
    // while the first was still running.
    await first({ messages: [], waitTime: -1 });
    expect(service.poll).toHaveBeenCalledTimes(2);
    screen.unmount();
    // An answer that arrives after the unmount must not plan another poll.
    await second({ messages: [], waitTime: 1 });
    await pass(2000);
    expect([service.poll.mock.calls.length, jest.getTimerCount()]).toEqual([2, 0]);
  });

  it('says that it failed, and tries again more and more slowly', async () => {
    // The second response has no messages and counts as a failure too. The third request then
    // falls between 5.9 and 6.9 seconds, where receive has its response ready.
    service.poll.mockRejectedValueOnce(new Error('Network Error')).mockReturnValueOnce({ waitTime: 1 });
    await open();
    await pass(5900);
    expect(screen.getByText(/nouveaux messages n'ont pas pu/)).toBeTruthy();
    await receive(says('bot', 'Me revoilà'));
    expect(shownTexts(/revoilà|pas pu/)).toEqual(['Me revoilà']);
  });

  it('draws what it can of a batch, and nothing twice', async () => {
    await open();
    const known = says('bot', 'texte 1');
    await receive(known);
    const card = from('bot', { type: 'card', content: { title: 'texte', subtitle: '', imageUrl: '' } });
    // The repeated message, the null, the empty object and the card without an image must not
    // prevent 'texte 2' from being drawn. The card's title matches the pattern, so drawing it
    // would fail the test.
    await receive(known, null, {}, card, says('bot', 12), says('bot', []), says('bot', 'texte 2'));
    expect(shownTexts(/texte/)).toEqual(['texte 1', 'texte 2']);
  });

  it('marks the first message that came while the chat was closed', async () => {
    const handle = await open();
    // Polling goes on while the chat is closed, so both messages arrive; the label turns plural
    // and stays above the first of them.
    act(() => handle.current?.close());
    await receive(says('bot', 'texte 1'));
    expect(shownTexts(/texte|Nouveau/)).toEqual(['Nouveau Message', 'texte 1']);
    await receive(says('bot', 'texte 2'));
    expect(shownTexts(/texte|Nouveau|^Tevrin/)).toEqual([
      'Nouveaux Messages',
      'texte 1',
      'texte 2',
      'Tevrin',
    ]);
  });
});

it('unrolls the newest answer by paragraphs, and decorates its links', async () => {
  const urlOpener = jest.fn();
  await open({ urlOpener });
  // Each list item is one paragraph to unroll. The <br/> splits the first into two texts, whereas
  // the plain line break in the second stays inside a single text.
  const segments = [
    { type: 'text', value: '<ul>\n<li>ligne&nbsp;a<br/>ligne b</li>\n<li>ligne c\n- ligne d</li>\n</ul>' },
    { type: 'link', value: 'Lien', link: 'https://help/page?a=1' },
  ];
  await receive(says('bot', segments, { caseId: 'c7' }));
  await pass(100);
  expect(shownTexts(/ligne|Lien/)).toEqual(['ligne a', 'ligne b']);
  await pass(100);
  expect(shownTexts(/ligne/)).toEqual(['ligne a', 'ligne b', 'ligne c\n- ligne d']);
  expect(screen.getAllByTestId('chat-bubble')).toHaveLength(3);
  fireEvent.press(screen.getByText('Lien'));
  // The link already has a query, so the additions are joined with '&'; caseId comes from the
  // message that holds the link.
  expect(urlOpener).toHaveBeenCalledWith('https://help/page?a=1&originLink=tevrin&caseId=c7');
});

it('can show for four seconds that the assistant is typing, once a text has reached it', async () => {
  const respond = hold(service.send);
  const rootStore = new RootStore(completeSetup({ tokenClient: 'token' }));
  render(
    <StoreContext value={{ rootStore }}>
      <IsTyping />
    </StoreContext>,
  );
  // No provider runs the start here, so the test loads the preferences and declares the
  // conversation created before it sends.
  await act(() => rootStore.conversationStore.getChannelPreferences());
  act(() => rootStore.conversationStore.createConversationSuccesful('chat1'));
  act(() => rootStore.conversationStore.sendText({ valueMessage: 'un' }));
  // Nothing shows while the send is still under way; the four seconds begin with its response.
  expect(screen.queryByLabelText('Réponse en cours')).toBeNull();
  await respond({});
  expect(screen.getByLabelText('Réponse en cours')).toBeOnTheScreen();
  await pass(4000);
  expect(screen.queryByLabelText('Réponse en cours')).toBeNull();
});
