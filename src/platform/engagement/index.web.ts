import { device } from '@/platform/device';

import { kept } from '../standIn/kept';
import { note, offer } from '../standIn/outsideWorld';
import type { Engagement } from './types';

/** The contents that places were given, as the vendor would have them: JSON of nested lists. */
const contents = kept<Record<string, string | undefined>>('contents', {});

async function contentAt(place: string): Promise<string | undefined> {
  return contents.read()[place] ?? JSON.stringify((await import('./campaigns')).campaigns[place]);
}

const base64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

const asData = (content: string) =>
  device.os() === 'ios' ? base64(JSON.stringify({ actions: [{ asset: { content } }] })) : content;

export const engagement: Engagement = {
  setLogging() {},
  start: async ({ siteKey }) => note('engagement', 'start', siteKey),
  setOptOut: async (isOut) => note('engagement', 'setOptOut', isOut),
  disableInteractionTracking() {},
  async send(interactionPath, properties) {
    note('engagement', 'send', interactionPath, properties);
    const content = await contentAt(interactionPath);
    return content ? { optimizations: [{ data: asData(content) }] } : null;
  },
};

/**
 * Gives a place a content: `window.device.showContent('/home', ['Text', {}, 'Bonjour'])`. Without one the
 * place is empty. It stays so after a reload.
 */
offer('showContent', (interactionPath: string, content?: unknown) =>
  contents.change({ [interactionPath]: content === undefined ? '' : JSON.stringify(content) }),
);
