import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { JsonML } from '@/core/types/JsonML';
import { readBase64 } from '@/core/utils/base64';
import { device } from '@/platform/device';
import type { InteractionAnswer } from '@/platform/engagement/types';

import { oneSDK } from './setupOneSDK';

interface Wrapped {
  actions: { asset?: { content?: string } }[];
}

/** iOS gets the content inside a record, which is JSON in UTF-8, written in Base64. */
function unwrap(data: string): string | undefined {
  const { actions } = JSON.parse(new TextDecoder().decode(readBase64(data))) as Wrapped;
  return actions[0]?.asset?.content;
}

function contentOf({ optimizations }: InteractionAnswer): string | undefined {
  if (!optimizations) throw new Error('The interaction was answered without a list of contents');
  const data = optimizations[0]?.data;
  return data && device.os() === 'ios' ? unwrap(data) : data;
}

/**
 * The content that the customer-engagement SDK chose for this person at a place of the application; null
 * when there is none. Without the customer's consent nobody is asked.
 */
export async function getJsonML(
  interactionPath: string,
  idPerson: string,
  kaleon: KaleonHandler,
  hasConsent: boolean,
): Promise<JsonML | null> {
  if (!hasConsent) return null;
  const answer = await oneSDK.send(interactionPath, { Idpu: idPerson });
  const content = answer && contentOf(answer);
  if (!content) return null;
  try {
    return JSON.parse(content) as JsonML;
  } catch (error) {
    kaleon.traceError(error, 'OneSDK JsonParse');
    return null;
  }
}
