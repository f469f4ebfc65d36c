import { kept } from '../standIn/kept';
import { note, offer } from '../standIn/outsideWorld';
import { showSystemDialog } from '../standIn/systemDialog';
import type { Permission, Permissions, PermissionStatus } from './types';

const given = kept<Record<Permission, PermissionStatus>>('permissions', {
  calendar: 'denied',
  camera: 'denied',
  exactLocation: 'denied',
  location: 'denied',
  notifications: 'denied',
  phoneState: 'denied',
  tracking: 'denied',
});

const questions: Record<Permission, string> = {
  calendar: 'Autoriser Ardex à accéder à votre agenda ?',
  camera: 'Autoriser Ardex à prendre des photos et enregistrer des vidéos ?',
  exactLocation: 'Autoriser Ardex à accéder à la position exacte de cet appareil ?',
  location: 'Autoriser Ardex à accéder à la position de cet appareil ?',
  notifications: 'Autoriser Ardex à vous envoyer des notifications ?',
  phoneState: 'Autoriser Ardex à passer et gérer des appels téléphoniques\u00a0?',
  tracking: "Autoriser Ardex à suivre vos activités dans les apps et sites d'autres sociétés ?",
};

const allow = 'Autoriser';

export const permissions: Permissions = {
  status: async (permission) => given.read()[permission],
  async request(permission) {
    note('permissions', 'request', permission);
    const status = given.read()[permission];
    if (status !== 'denied') return status;
    const answer = await showSystemDialog({ title: questions[permission], buttons: ['Refuser', allow] });
    if (answer !== allow) return status;
    given.change({ [permission]: 'granted' });
    return 'granted';
  },
};

/** What the person chose in the system's settings: `window.device.permit('location', 'blocked')`. */
offer('permit', (permission: Permission, status: PermissionStatus) => given.change({ [permission]: status }));
