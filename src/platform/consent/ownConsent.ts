import { storage } from '@/platform/storage';

import { createListeners } from '../standIn/listeners';
import type { Listeners } from '../standIn/listeners';
import type { Consent, ConsentEvents, ConsentRecord } from './types';

const key = 'consent';

const vendors = [
  {
    id: '101',
    purpose: "Mesurer l'efficacité de nos campagnes publicitaires ?",
    partner: 'Autoriser notre partenaire de mesure publicitaire ?',
  },
  {
    id: '33',
    purpose: 'Vous proposer des offres et des contenus choisis pour vous ?',
    partner: 'Autoriser notre partenaire de personnalisation ?',
  },
  {
    id: '102',
    purpose: "Mesurer la qualité du réseau mobile là où vous l'utilisez ?",
    partner: 'Autoriser notre partenaire de mesure du réseau ?',
  },
];

const accept = 'Accepter';
const refuse = 'Refuser';

const choice = (id: string, isAccepted: boolean): ConsentRecord => ({
  [`PRIVACY_VEN_${id}`]: isAccepted ? '1' : '0',
});

const forAll = (isAccepted: boolean): ConsentRecord =>
  Object.assign({}, ...vendors.map(({ id }) => choice(id, isAccepted))) as ConsentRecord;

/** Shows a question; null when it was closed without an answer. */
type Ask = (question: { title: string; text: string; buttons: string[] }) => Promise<string | null>;

interface OwnConsent extends Consent {
  tell<Name extends keyof ConsentEvents>(event: Name, data: ConsentEvents[Name]): void;
}

/**
 * The vendor of the consent service has no part in this build. This keeps the choices on the phone, and asks
 * for them one after the other.
 */
export function ownConsent(ask: Ask): OwnConsent {
  const listeners: { [Name in keyof ConsentEvents]: Listeners<ConsentEvents[Name]> } = {
    consentUpdated: createListeners(),
    consentCategoryChanged: createListeners(),
    consentOutdated: createListeners(),
  };

  async function save(record: ConsentRecord) {
    await storage.setItem(key, JSON.stringify(record));
    listeners.consentUpdated.tell(record);
  }

  return {
    start: async () => {},
    acceptAll: () => save(forAll(true)),
    refuseAll: () => save(forAll(false)),
    save,
    asJson: async () => (await storage.getItem(key)) ?? '{}',
    async openCentre({ title, startsOnVendors }) {
      const record: ConsentRecord = {};
      for (const { id, purpose, partner } of vendors) {
        const text = startsOnVendors ? partner : purpose;
        const answer = await ask({ title, text, buttons: [refuse, accept] });
        if (!answer) return;
        Object.assign(record, choice(id, answer === accept));
      }
      await save(record);
    },
    on: (event, listener) => listeners[event].add(listener),
    tell: (event, data) => listeners[event].tell(data),
  };
}
