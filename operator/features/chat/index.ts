/*
 * Serves the assistant's chat and the video that it refers to. The application reads the
 * preferences, opens a conversation to get its chatId, posts the customer's texts there, and polls
 * for what came after the last message it knows. Conversations live in one map kept by the
 * operator, and the texts and timing of replies come from Conversation and the script. Posting and
 * polling both pass through within, which checks the token and the ownership first.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import { Hono } from 'hono';
import type { Context } from 'hono';

import type { Operator } from '../../operator';
import { customerBehind } from '../../signOn/bearer';
import type { Feature } from '../Feature';
import { Conversation, timeToLive } from './Conversation';
import { welcome } from './script';

const characterLimit = 200;
/**
 * These tokens stand for people who aren't signed in. They serve as the owner as they are, without
 * a customer being looked up.
 */
const prospectTokens = ['', 'prospect'];

/**
 * The body is not validated, so each part is optional and the content stays unknown until the
 * route has checked its type.
 */
interface Sent {
  chatId?: string;
  message?: { attachment?: { content?: unknown } };
  memoryOptions?: { memory?: { token?: string } };
}

const noConversations = () => new Map<string, Conversation>();

/** The switch "refusing" leaves the payload out; "partial" makes a poll the last one. */
const respond = (context: Context, results: object) =>
  context.json(context.get('behaviour') === 'refusing' ? {} : { results });

function service(operator: Operator) {
  // Asked for anew at each request, so the map is the one that the operator holds at that time.
  const conversations = () => operator.remember(noConversations);

  /** The person behind a token, which is renewed while they talk. Nobody when it is unknown or has expired. */
  const ownerBehind = (token: string) =>
    prospectTokens.includes(token) ? token : customerBehind(operator, token)?.idPersonne;

  // Checks in a fixed order: 401 for an unknown or expired token, 404 for an unknown conversation,
  // 403 for somebody else's. A missing token becomes '', which is a prospect's and not an error.
  function within(context: Context, id = '', token = '', act: (conversation: Conversation) => Response) {
    const owner = ownerBehind(token);
    if (owner === undefined) return context.json({ message: 'Jeton refusé' }, 401);
    const conversation = conversations().get(id);
    if (!conversation) return context.json({ message: 'Conversation inconnue' }, 404);
    return conversation.owner === owner ? act(conversation) : context.json({ message: 'Accès refusé' }, 403);
  }

  /** A customer comes back to the conversation that they left. Of the others, the service knows nobody. */
  function openConversation(owner: string, firstName?: string): Conversation {
    // Prospects share the same few tokens, so a search by owner would hand one of them a
    // stranger's conversation. They get a new one each time.
    const known = prospectTokens.includes(owner) ? [] : [...conversations().values()];
    // A Map keeps the order of insertion, so findLast picks the most recently begun conversation
    // that is still open.
    const left = known.findLast((conversation) => conversation.owner === owner && conversation.isOpen);
    if (left) return left;
    const begun = new Conversation(owner, firstName);
    conversations().set(begun.id, begun);
    return begun;
  }

  return new Hono()
    .basePath('/botconnector')
    .get('/preferences/channel/NEWFORMAT/:channel', (context) =>
      respond(context, {
        welcomeMessage: JSON.stringify(welcome),
        characterLimit,
        conversationTimeToLive: timeToLive,
      }),
    )
    .post('/conversationsv2/channel/:channel', async (context) => {
      const { tokenClient = '' } = await context.req.json<{ tokenClient?: string }>();
      const owner = ownerBehind(tokenClient);
      if (owner === undefined) return context.json({ message: 'Jeton refusé' }, 401);
      const { prenom, representantLegal } = customerBehind(operator, tokenClient)?.person ?? {};
      // Falls back to the legal representative's first name when the person has none. The last
      // step turns null into undefined, as the parameter expects.
      const firstName = prenom ?? representantLegal?.prenom ?? undefined;
      return respond(context, { chatId: openConversation(owner, firstName).id });
    })
    .post('/messagesrecive/channel/:channel', async (context) => {
      const { chatId, message, memoryOptions } = await context.req.json<Sent>();
      const content = message?.attachment?.content;
      return within(context, chatId, memoryOptions?.memory?.token, (conversation) => {
        // A text of exactly 200 characters passes, and one of 201 is refused.
        const isValid = typeof content === 'string' && content.length <= characterLimit;
        // Under "refusing" a text is rejected before hear runs, so it leaves no trace in the
        // history. respond alone would come too late for that.
        if (!isValid || context.get('behaviour') === 'refusing')
          return context.json({ message: 'Message refusé' }, 400);
        conversation.hear(content);
        return respond(context, {});
      });
    })
    .get('/messages/channel/:channel/conversations/:id/NEWFORMAT/poll', (context) =>
      within(context, context.req.param('id'), context.req.query('tokenClient'), (conversation) =>
        respond(context, {
          messages: conversation.after(context.req.query('last_message_id') ?? ''),
          waitTime: context.get('behaviour') === 'partial' ? -1 : 1,
        }),
      ),
    );
}

/**
 * The relative source climbs out of /embed, so it reaches the /demarrage.webm route under whatever
 * prefix the service is mounted.
 */
const player = `<!doctype html><html lang="fr"><title>Vidéo</title><body style="margin:0;overflow:hidden;background:#000">
<video src="../demarrage.webm" controls style="width:100vw;height:100vh"></video></body></html>`;

/** The video-sharing service, with its one video. */
const videos = () =>
  new Hono()
    .get('/embed/demarrage', (context) => context.html(player))
    .get('/demarrage.webm', async (context) => {
      // Read at each request from the module's own folder. The Buffer is copied into a plain
      // Uint8Array for the response body.
      const file = new Uint8Array(await readFile(join(__dirname, 'demarrage.webm')));
      return context.body(file, 200, { 'Content-Type': 'video/webm' });
    });

export const chat: Feature = {
  backends: { 'chat.valmorin.example': [service], 'video.valmorin.example': [videos] },
};
