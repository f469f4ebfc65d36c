import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import { Hono } from 'hono';
import type { Context } from 'hono';

import type { Operator } from '../../operator';
import { customerBehind } from '../../signOn/bearer';
import type { Feature } from '../Feature';
import { Conversation } from './Conversation';
import { welcome } from './script';

const characterLimit = 200;
const prospectTokens = ['', 'prospect'];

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
  const conversations = () => operator.remember(noConversations);

  function within(context: Context, id = '', token = '', act: (conversation: Conversation) => Response) {
    const conversation = conversations().get(id);
    if (!conversation) return context.json({ message: 'Conversation inconnue' }, 404);
    return conversation.token === token ? act(conversation) : context.json({ message: 'Accès refusé' }, 403);
  }

  return new Hono()
    .basePath('/botconnector')
    .get('/preferences/channel/NEWFORMAT/:channel', (context) =>
      respond(context, {
        welcomeMessage: JSON.stringify(welcome),
        characterLimit,
        conversationTimeToLive: 30,
      }),
    )
    .post('/conversationsv2/channel/:channel', async (context) => {
      const { tokenClient = '' } = await context.req.json<{ tokenClient?: string }>();
      const customer = customerBehind(operator, tokenClient);
      if (!customer && !prospectTokens.includes(tokenClient))
        return context.json({ message: 'Jeton refusé' }, 401);
      const { prenom, representantLegal } = customer?.person ?? {};
      const firstName = prenom ?? representantLegal?.prenom ?? undefined;
      const conversation = new Conversation(tokenClient, firstName);
      conversations().set(conversation.id, conversation);
      return respond(context, { chatId: conversation.id });
    })
    .post('/messagesrecive/channel/:channel', async (context) => {
      const { chatId, message, memoryOptions } = await context.req.json<Sent>();
      const content = message?.attachment?.content;
      return within(context, chatId, memoryOptions?.memory?.token, (conversation) => {
        const isValid = typeof content === 'string' && content.length <= characterLimit;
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

const player = `<!doctype html><html lang="fr"><title>Vidéo</title><body style="margin:0;overflow:hidden;background:#000">
<video src="../demarrage.webm" controls style="width:100vw;height:100vh"></video></body></html>`;

/** The video-sharing service, with its one video. */
const videos = () =>
  new Hono()
    .get('/embed/demarrage', (context) => context.html(player))
    .get('/demarrage.webm', async (context) => {
      const file = new Uint8Array(await readFile(join(__dirname, 'demarrage.webm')));
      return context.body(file, 200, { 'Content-Type': 'video/webm' });
    });

export const chat: Feature = {
  backends: { 'chat.valmorin.example': [service], 'video.valmorin.example': [videos] },
};
