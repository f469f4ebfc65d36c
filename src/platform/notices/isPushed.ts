import type { Notification } from 'expo-notifications';

/** Whether the push service showed this notice by itself, as it does for a campaign. */
export const isPushed = ({ request: { trigger } }: Notification) =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';
