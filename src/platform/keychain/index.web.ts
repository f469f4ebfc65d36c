import { device } from '@/platform/device';

import { kept } from '../standIn/kept';
import { note, offer } from '../standIn/outsideWorld';
import { showSystemDialog } from '../standIn/systemDialog';
import type { Biometry, FaceIdPermission, Keychain, KeychainEntry, KeychainPrompt } from './types';

interface PlayedOwner {
  sensor: Biometry | null;
  isEnrolled: boolean;
  /** What happens to a prompt: the owner answers it, or cancels it. */
  prompt: 'answered' | 'cancelled';
  faceIdPermission: FaceIdPermission;
}

const owner = kept<PlayedOwner>('biometry', {
  sensor: 'fingerprint',
  isEnrolled: true,
  prompt: 'answered',
  faceIdPermission: 'denied',
});

/** Nothing is safe in a browser: the people of the local operator have no secrets worth one. */
const entries = kept<Record<string, (KeychainEntry & { isProtected: boolean }) | undefined>>('keychain', {});

const enrolled = () => (owner.read().isEnrolled ? owner.read().sensor : null);

async function askOwner(service: string, { title, subtitle, cancel }: KeychainPrompt) {
  note('keychain', 'prompt', service, { title, subtitle });
  if (!enrolled()) throw new Error('No biometry is set up');
  const pressed =
    owner.read().prompt === 'cancelled'
      ? cancel
      : await showSystemDialog({ title, text: subtitle, buttons: [cancel], closesAfter: 900 });
  if (pressed) throw new Error('The prompt was cancelled');
}

const faceIdPermission = async () =>
  device.os() === 'ios' && owner.read().sensor === 'face' ? owner.read().faceIdPermission : 'unavailable';

export const keychain: Keychain = {
  async write(service, { account, secret }, { isProtected }) {
    note('keychain', 'write', service, { isProtected });
    if (!account || !secret) throw new Error('An entry needs an account and a secret');
    if (isProtected && !enrolled()) throw new Error('No biometry is set up');
    entries.change({ [service]: { account, secret, isProtected } });
  },
  async read(service, prompt = { title: '', subtitle: '', cancel: 'Annuler' }) {
    note('keychain', 'read', service);
    const entry = entries.read()[service];
    if (!entry) return false;
    if (entry.isProtected) await askOwner(service, prompt);
    return { account: entry.account, secret: entry.secret };
  },
  async remove(service) {
    note('keychain', 'remove', service);
    entries.change({ [service]: undefined });
  },
  sensor: async () => owner.read().sensor,
  enrolledBiometry: async () => enrolled(),
  faceIdPermission,
  async requestFaceIdPermission() {
    if ((await faceIdPermission()) === 'denied') owner.change({ faceIdPermission: 'granted' });
    return faceIdPermission();
  },
};

/** Gives the phone another owner or sensor: `window.device.biometry({ prompt: 'cancelled' })`. */
offer('biometry', (change: Partial<PlayedOwner>) => {
  note('keychain', 'biometry', change);
  owner.change(change);
});
