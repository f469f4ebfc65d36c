import { buildSettings } from '@/core/config/buildSettings';

/** A mail service that many use, then the one of the operator's boxes: where both fit, the last one wins. */
const domains = ['gmail.com', buildSettings.BOX_MAIL_DOMAIN];

/** What is missing of an address whose domain has been begun: "ail.com" for "marie@gm". */
export function emailCompletion(text: string): string {
  const begun = text.split('@')[1];
  const domain = begun && domains.findLast((known) => known.startsWith(begun));
  return domain ? domain.slice(begun.length) : '';
}
